/* What the pages say to the app around them, and hear from it. On its own a page works without an app. */
(() => {
  var app = window.ReactNativeWebView;
  var sheets = {
    search: { opened: 'WYDEX_WIDGET_ACTIVATED', closed: 'WYDEX_WIDGET_CLOSED', close: 'APP_NAVIGATION_BACK' },
    filter: { opened: 'WYDEX_HEADER_ACTIVATED', closed: 'WYDEX_HEADER_CLOSED', close: 'APP_HEADER_CANCEL' },
  };

  function tell(message) {
    if (app) app.postMessage(JSON.stringify(message));
  }

  function toggle(name, isOpen) {
    var sheet = document.getElementById(name);
    if (!sheet || sheet.hidden === !isOpen) return;
    sheet.hidden = !isOpen;
    document.body.classList.toggle('locked', isOpen);
    var next = isOpen ? sheet.querySelector('[data-close]') : document.querySelector(`[data-open="${name}"]`);
    next.focus({ preventScroll: true });
    tell({ action: isOpen ? sheets[name].opened : sheets[name].closed });
  }

  document.addEventListener('click', (event) => {
    var control = event.target.closest('[data-open], [data-close]');
    if (!control) return;
    toggle(control.dataset.open || control.dataset.close, Boolean(control.dataset.open));
  });

  document.addEventListener('keydown', (event) => {
    if (event.key !== 'Escape') return;
    for (var name in sheets) toggle(name, false);
  });

  window.addEventListener('message', (event) => {
    if (event.origin !== window.location.origin || !event.data) return;
    for (var name in sheets) {
      if (event.data.action === sheets[name].close) toggle(name, false);
    }
  });

  var [arrival, departure] = document.querySelectorAll('#search input[type="date"]');
  if (arrival) {
    arrival.addEventListener('change', () => {
      if (!arrival.value) return;
      var nextDay = new Date(arrival.valueAsNumber + 86_400_000).toISOString().slice(0, 10);
      departure.min = nextDay;
      if (departure.value < nextDay) departure.value = nextDay;
    });
  }

  /* The tap has been felt, however long the answer takes. */
  document.addEventListener('submit', (event) => {
    if (!event.defaultPrevented) event.submitter?.setAttribute('aria-busy', 'true');
  });
  window.addEventListener('online', () =>
    document.querySelector('[aria-busy]')?.removeAttribute('aria-busy'),
  );

  var payment = document.getElementById('payment');
  var fields = () => Array.from(payment.querySelectorAll('input[pattern]'));
  var isWrong = (field) => field.hasAttribute('aria-invalid');
  if (payment) {
    fields().find(isWrong)?.focus();

    payment.addEventListener('input', ({ target }) => {
      target.removeAttribute('aria-invalid');
      target.parentElement.querySelector('.problem')?.remove();
      if (!target.dataset.total) return;
      document.querySelector('[data-total]').textContent = target.dataset.total;
      var button = payment.querySelector('[data-pay]');
      button.textContent = button.dataset.pay.replace('{0}', target.dataset.total);
    });

    /* Before anything is sent: a card that was typed is lost with the page. */
    payment.addEventListener('submit', (event) => {
      fields().forEach((field) => {
        if (isWrong(field) || field.validity.valid) return;
        var problem = document.createElement('span');
        problem.className = 'problem';
        problem.id = `${field.name}-problem`;
        problem.textContent = field.value.trim() ? payment.dataset.invalid : payment.dataset.missing;
        field.after(problem);
        field.setAttribute('aria-invalid', 'true');
        field.setAttribute('aria-describedby', problem.id);
      });
      var wrong = fields().find(isWrong);
      if (!wrong) return;
      event.preventDefault();
      wrong.focus();
    });
  }

  var filter = document.querySelector('#filter form');
  if (filter) {
    filter.addEventListener('submit', (event) => {
      event.preventDefault();
      var list = document.getElementById('hotels');
      var choice = new FormData(filter);
      var orders = {
        recommended: (hotel) => Number(hotel.dataset.place),
        cheapest: (hotel) => Number(hotel.dataset.price),
        bestRated: (hotel) => -Number(hotel.dataset.rating),
      };
      var order = orders[choice.get('sort')];
      var stars = Number(choice.get('stars'));
      var hotels = Array.from(list.children).sort((one, other) => order(one) - order(other));
      hotels.forEach((hotel) => {
        hotel.hidden = stars > 0 && Number(hotel.dataset.stars) !== stars;
        list.append(hotel);
      });
      document.getElementById('nothing').hidden = hotels.some((hotel) => !hotel.hidden);
      toggle('filter', false);
      window.scrollTo(0, 0);
    });
  }

  var purchase = document.getElementById('purchase');
  if (purchase) tell({ platformData: JSON.parse(purchase.textContent) });
})();
