/**
 * Ends the conversation, so that nobody waits at its other end, and makes the page forget it. The page's own function
 * goes first; its name is spelt like this on the page.
 */
export const closeChatScript = `(function () {
  if (!window.chatClosedByCostumer && window.vivocha) {
    window.chatClosedByCostumer = function () {
      if (window.vivocha.contact) window.vivocha.contact.leave();
      window.localStorage.clear();
    };
  }
  if (window.chatClosedByCostumer) window.chatClosedByCostumer();
})();
true;`;
