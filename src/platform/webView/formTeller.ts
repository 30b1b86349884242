/** What a page says when it sends a form: Android's web view is silent until the answer has come. */
export const FORM_SENT = 'FORM_SENT';

/** Forms for frames inside the page are the page's own business, and about links the web view asks. */
export const FORM_TELLER = `(function () {
  function tell(form) {
    var sends = String(form.getAttribute('method')).toLowerCase() === 'post';
    if (sends && /^(_|$)/.test(form.getAttribute('target') || '')) {
      window.ReactNativeWebView.postMessage('${FORM_SENT}');
    }
  }
  window.addEventListener('submit', function (event) {
    if (!event.defaultPrevented) tell(event.target);
  });
  var submit = HTMLFormElement.prototype.submit;
  HTMLFormElement.prototype.submit = function () {
    tell(this);
    submit.call(this);
  };
})();`;
