/**
 * Runs in every page of an embedded web view before the page's own scripts. It gives the page what a phone's web
 * view would give it, and asks the app before another page opens. The proxy calls it with the page's settings.
 */
(function embedPage(settings) {
  const { session } = settings;
  // A frame inside the page is the page's own business.
  if (location.ancestorOrigins?.[0]?.includes(`.${session}.`)) {
    return;
  }

  /** http://HOST.PORT.SCHEME.SESSION.localhost:4600/path is SCHEME://HOST:PORT/path. */
  function toPageAddress(address) {
    const url = new URL(address, location.href);
    const [, host, port, scheme, owner] =
      /^(.+)\.(\d+)\.(https?)\.([^.]+)\.(?:vantoro\.)?localhost$/.exec(url.hostname) ?? [];
    return owner === session
      ? new URL(`${scheme}://${host}:${port}${url.pathname}${url.search}${url.hash}`).href
      : url.href;
  }

  function tell(type, details) {
    const page = { url: toPageAddress(location.href), title: document.title };
    parent.postMessage({ webView: session, type, ...page, ...details }, '*');
  }

  function run(script) {
    const element = document.createElement('script');
    element.textContent = script;
    document.documentElement.append(element);
    element.remove();
  }

  window.ReactNativeWebView = {
    postMessage: (data) => tell('message', { data: String(data) }),
    injectedObjectJson: () => settings.object,
  };

  // In a frame of another site only partitioned cookies last; their domain is one of ours.
  const cookies = Object.getOwnPropertyDescriptor(Document.prototype, 'cookie');
  const cookieDomain = /^(.+)\.(\d+\.https?\.[^.]+\.(?:vantoro\.)?localhost)$/.exec(location.hostname)?.[2];
  Object.defineProperty(document, 'cookie', {
    get: () => cookies.get.call(document),
    set: (text) => {
      const kept = String(text)
        .replace(/;\s*(?:samesite=[^;]*|secure|partitioned)(?=\s*(?:;|$))/gi, '')
        .replace(/(;\s*domain=)\.?([^;]+)/i, `$1$2.${cookieDomain}`);
      cookies.set.call(document, `${kept};SameSite=None;Secure;Partitioned`);
    },
  });

  window.open = (address) => {
    location.href = address;
    return null;
  };
  addEventListener(
    'click',
    (event) => {
      const opener = event.target.closest?.('a[target], form[target]');
      if (opener) {
        opener.target = '_self';
      }
    },
    true,
  );

  let maySend = false;
  let isFormOnItsWay = false;
  const asked = new Map();

  function ask(target, form) {
    const id = Math.random().toString(36).slice(2);
    asked.set(id, form);
    tell('ask', {
      id,
      target: toPageAddress(target),
      sendsForm: Boolean(form),
      isRedirect: settings.redirect !== undefined,
      top: scrollY,
    });
  }

  async function go(id, address) {
    const form = asked.get(id);
    if (form && isFormOnItsWay) {
      return;
    }
    if (form) {
      isFormOnItsWay = true;
      // The proxy sends it with the next page's request.
      await fetch('/', {
        method: 'POST',
        headers: { 'x-next-form': 'true' },
        body: new URLSearchParams(form),
      }).catch((error) => {
        isFormOnItsWay = false;
        throw error;
      });
    }
    maySend = true;
    // Replacing leaves no entry in the app's own history.
    location.replace(address);
    // Another tap while the next page is on its way has to ask again.
    maySend = false;
  }

  window.navigation?.addEventListener('navigate', (event) => {
    const opensPage = event.navigationType === 'push' || event.navigationType === 'replace';
    if (!opensPage || event.downloadRequest !== null) {
      return;
    }
    if (event.destination.sameDocument) {
      setTimeout(() => tell('moved', { isNew: event.navigationType === 'push' }));
      return;
    }
    if (!maySend && event.cancelable) {
      event.preventDefault();
      // A second tap on the same button.
      if (!(event.formData && isFormOnItsWay)) {
        ask(event.destination.url, event.formData);
      }
    }
  });

  addEventListener('message', (event) => {
    if (event.source !== parent || event.data?.webView !== session) {
      return;
    }
    event.stopImmediatePropagation();
    if (event.data.type === 'run') {
      run(event.data.script);
    }
    if (event.data.type === 'go') {
      void go(event.data.id, event.data.address);
    }
  });

  // A redirect is no page of its own: the app may refuse where it leads.
  if (settings.redirect !== undefined) {
    ask(settings.redirect);
    return;
  }

  tell('start');
  if (settings.error) {
    tell('error', { code: -1, description: settings.error });
    return;
  }
  if (settings.status >= 400) {
    tell('httpError', { statusCode: settings.status, description: settings.statusText });
  }
  // A script that looks at the page's address sees the real one.
  run(`(function (location) {${settings.before ?? ''}
})(new URL(${JSON.stringify(toPageAddress(location.href))}))`);
  if (settings.top) {
    addEventListener('DOMContentLoaded', () => scrollTo(0, settings.top));
  }
  addEventListener('load', () => {
    run(settings.after ?? '');
    tell('load');
  });
});
