const EDITIONS = {
  'vantik.Tavro': 'Tavro, home region',
  'vantik.Tavro.ostrel': 'Tavro, islands',
  'com.mirvo.quarvel': 'QuarVel, city',
  'com.yelko.android': 'Yelko, regional',
};
const LANGUAGES = { en: 'English', he: 'עברית', es: 'Español' };
/** The calling code that an edition expects first, where that isn't the home country's. */
const PREFIXES = { 'vantik.Tavro.ostrel': '+34', 'com.yelko.android': '+49' };

/** How links into each edition begin. */
const SCHEMES = { 'vantik.Tavro.ostrel': 'tavroostrel', 'com.mirvo.quarvel': 'quarvel' };

const PHONE = { width: 399, height: 836 };
const MARGIN = 32;
const REFRESH = 1500;

const find = (selector) => document.querySelector(selector);
const frame = find('iframe');
const choice = find('#app');

const get = (path) => fetch(`/sandbox/${path}`).then((answer) => answer.json());
const send = (path, body, method = 'POST') =>
  fetch(`/sandbox/${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body ?? {}),
  }).then((answer) => answer.json());

function element(tag, content = '', options = {}) {
  const made = Object.assign(document.createElement(tag), options);
  made.append(...[content].flat());
  return made;
}

const option = ([value, textContent]) => element('option', textContent, { value });

async function openApp(link, campaign) {
  const { app } = await get('page');
  const { edition, language } = Object.fromEntries(new FormData(choice));
  localStorage.setItem('choice', JSON.stringify({ edition, language }));
  const settings = {
    operator: document.location.origin,
    edition,
    language,
    ...(link && { link }),
    ...(campaign && { campaign: new URLSearchParams(campaign) }),
  };
  find('.building').hidden = false;
  frame.src = `${app}?${new URLSearchParams(settings)}`;
  showCustomers();
}

/** Opens the app by a link of the attribution service. */
const openCampaign = (campaign) => openApp(undefined, campaign);

const invite = (customerToken, customerName) =>
  openCampaign({
    link: 'tavro://secondaryDriverReg',
    screen_name: 'secondaryDriverReg',
    customerToken,
    customerName,
  });

function codeOnVehicle({ id, kind, isReserved, plate, code, distance, latitude, longitude }) {
  const link = `${SCHEMES[choice.edition.value] ?? 'tavro'}://RESERVATION?v=${encodeURIComponent(code)}`;
  const picture = `/sandbox/code.svg?${new URLSearchParams({ text: link })}`;
  const button = (title, onclick) => element('button', title, { type: 'button', onclick });
  return element('li', [
    element('details', [
      element('summary', [element('b', kind), ` ${id}, ${plate}, ${isReserved ? 'reserved' : `${distance} m`}`]),
      element('img', '', { src: picture, alt: `The code ${code}`, className: 'qr', loading: 'lazy' }),
      element(
        'div',
        [
          button('Copy the code', () => navigator.clipboard.writeText(code)),
          button('Open as a link', () => openApp(link)),
          button('Stand beside it', () => send('position', { latitude, longitude })),
        ],
        { className: 'choices' },
      ),
    ]),
  ]);
}

let shownCodes = '';

/** Draws the codes only when they have changed, since their list may be open. */
async function showCodes() {
  const id = find('#code').vehicle.value;
  const found = await get(id ? `codes?${new URLSearchParams({ id })}` : 'codes');
  const news = choice.edition.value + JSON.stringify(found);
  if (news === shownCodes) return;
  shownCodes = news;
  find('#codes-on-vehicles').replaceChildren(...found.map(codeOnVehicle));
}

async function showCustomers() {
  const prefix = PREFIXES[choice.edition.value] ?? '+972';
  const customers = await get('customers');
  find('#customers').replaceChildren(
    ...customers.map(({ name, memberships, phones, email, password, pin, token }) => {
      const rows = [
        ['Phone', phones.find((phone) => phone.startsWith(prefix)) ?? phones[0]],
        ['E-mail', email],
        ['Password', password],
        ['Car PIN', pin],
      ];
      return element('li', [
        element('b', name),
        element('span', ` · ${memberships.join(', ')}`),
        element(
          'dl',
          rows.flatMap(([title, value]) => [element('dt', title), element('dd', value)]),
        ),
        element('button', 'Invites you to drive', { type: 'button', onclick: () => invite(token, name) }),
      ]);
    }),
  );
}

function showMessages(messages) {
  const shown = messages
    .slice(0, 3)
    .map(({ phone, code, text }) =>
      element('li', [
        element('b', code, { className: 'code' }),
        element('b', phone),
        element('br'),
        element('span', text),
      ]),
    );
  find('#sms').replaceChildren(
    ...(shown.length ? shown : [element('li', element('span', 'Codes for signing in arrive here.'))]),
  );
}

function showFaults({ list, offline }) {
  find('[name=offline]').value = String(offline);
  find('#faults').replaceChildren(
    ...list.map(({ call, kind, code, always }) =>
      element('li', [element('b', call), ` ${kind} ${code ?? ''} ${always ? 'every time' : 'once'}`]),
    ),
    ...(list.length
      ? [
          element(
            'li',
            element('button', 'Forget these', { onclick: () => send('faults', {}, 'DELETE').then(showFaults) }),
          ),
        ]
      : []),
  );
}

const DOORS = { lock: 'locked', unlock: 'opened', 'check PIN': 'typed the PIN of' };

function showStates(post, states) {
  for (const select of document.querySelectorAll(`[data-post=${post}]`)) select.value = String(states[select.name]);
}

function showRide({ rides, doors: [last], ...conditions }) {
  showStates('ride', conditions);
  const lines = rides.map(({ customer, vehicle, stage }) => `${customer}, vehicle ${vehicle}: ${stage}`);
  if (last)
    lines.push(`${last.customer} ${DOORS[last.action]} ${last.vehicle}${last.isBleFirst ? ' by Bluetooth' : ''}`);
  find('#ride').replaceChildren(...lines.map((line) => element('li', line)));
}

const refresh = () =>
  Promise.all([
    get('sms').then(showMessages),
    get('faults').then(showFaults),
    get('ride').then(showRide),
    showCodes(),
    ...['bluetooth', 'lock', 'registration'].map((post) => get(post).then((states) => showStates(post, states))),
  ]).catch(() => undefined);

const actions = {
  reload: () => openApp(),
  reset: () => send('reset').then(() => openApp()),
  registerShort: () => openCampaign({ registrationType: 'shortRegistration', region: 'ostrel' }),
  expire: () => send('tokens'),
  expireAll: () => send('tokens', { refresh: true }),
  holdSoon: () => send('ride', { holdSeconds: 175 }).then(showRide),
  holdOver: () => send('ride', { holdSeconds: 0 }).then(showRide),
  bookingDue: () => send('bookings', { minutes: 5 }),
  lowFuel: () => send('ride', { fuel: 12 }).then(showRide),
  manyRides: () => send('history', { rides: 2000 }),
  cutHub: () => send('hub/connection', { how: 'cut' }),
  radarFound: () => send('radar', { found: true }),
  radarEnded: () => send('radar', { found: false }),
};

document.querySelectorAll('[data-do]').forEach((button) => {
  button.onclick = actions[button.dataset.do];
});
document.querySelectorAll('[data-post]').forEach((select) => {
  select.onchange = () => send(select.dataset.post, { [select.name]: select.value });
});
choice.onchange = () => openApp();
frame.onload = () => {
  // The frame is empty at first, which isn't the app.
  if (frame.src) find('.building').hidden = true;
};

find('#fault').onsubmit = (event) => {
  event.preventDefault();
  const { call, kind, code, always } = Object.fromEntries(new FormData(event.target));
  const fault = { call, kind, always: always === 'on', milliseconds: 5000 };
  send('faults', kind === 'refuse' ? { ...fault, code: Number(code) } : fault).then(showFaults);
};

find('#code').onsubmit = (event) => {
  event.preventDefault();
  showCodes();
};

find('#setting').onsubmit = (event) => {
  event.preventDefault();
  const { key, value } = Object.fromEntries(new FormData(event.target));
  let parsed = value;
  try {
    parsed = JSON.parse(value);
  } catch {
    // A text that isn't JSON stays a text.
  }
  send('settings', { [key]: parsed });
};

async function start() {
  choice.edition.append(...Object.entries(EDITIONS).map(option));
  choice.language.append(...Object.entries(LANGUAGES).map(option));
  const saved = JSON.parse(localStorage.getItem('choice') ?? '{}');
  for (const [name, value] of Object.entries(saved)) choice[name].value = value;

  const { places, calls, codes, settings } = await get('page');
  find('#places').append(
    ...places.map((place) => element('button', place, { type: 'button', onclick: () => send('position', { place }) })),
  );
  find('#calls').append(...calls.map((call) => option([call, ''])));
  find('#codes').append(...Object.entries(codes).map(option));
  find('#settings').append(...settings.map((key) => option([key, ''])));
  openApp();
  refresh();
  setInterval(refresh, REFRESH);
}

function fit() {
  const scale = Math.min(1, (innerHeight - MARGIN) / PHONE.height, (innerWidth - MARGIN) / PHONE.width);
  document.documentElement.style.setProperty('--scale', scale);
}
addEventListener('resize', fit);
fit();
start();
