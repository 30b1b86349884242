/* The conversation. It knows of the app around it only what live chats offer everywhere: `vivocha`. */
(() => {
  var chat = document.querySelector('.chat');
  var messages = chat.querySelector('.messages');
  var form = chat.querySelector('form');
  var known = JSON.parse(chat.dataset.known);
  var texts = JSON.parse(chat.dataset.texts);
  var hasEnded = false;
  var waiting = Promise.resolve();

  function show(text, kind) {
    var message = document.createElement('p');
    message.className = `message ${kind}`;
    message.textContent = text;
    messages.append(message);
    message.scrollIntoView({ block: 'end' });
    return message;
  }

  async function send(question) {
    var reply = await fetch(`${location.pathname}/answers`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ ...known, text: question }),
    });
    if (!reply.ok) throw new Error(reply.statusText);
    return reply.json();
  }

  async function ask(question) {
    var typing = show('•••', 'typing');
    var pause = new Promise((resolve) => setTimeout(resolve, 700));
    try {
      const { text, bookingId, email } = await send(question);
      await pause;
      known = { ...known, bookingId, email };
      if (!hasEnded) show(text, 'theirs');
    } catch {
      if (!hasEnded) show(texts.offline, 'note');
    } finally {
      typing.remove();
    }
  }

  function say(text) {
    if (!text.trim() || hasEnded) return;
    show(text.trim(), 'own');
    /* One after the other: an answer may say which trip the next question is about. */
    waiting = waiting.then(() => ask(text.trim()));
  }

  form.addEventListener('submit', (event) => {
    event.preventDefault();
    say(form.elements.message.value);
    form.reset();
  });
  chat.querySelector('.suggestions').addEventListener('click', ({ target }) => {
    if (target.matches('button')) say(target.textContent);
  });

  window.vivocha = {
    contact: {
      leave() {
        if (hasEnded) return;
        hasEnded = true;
        show(texts.ended, 'note');
        form.elements.message.disabled = true;
      },
    },
  };
})();
