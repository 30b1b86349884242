/** @jest-environment jsdom */
import { appIdentity } from './appIdentity';
import { followScreen } from './screenArrival.web';

const draw = (screen: string) => {
  const root = document.getElementById('root') ?? document.body.appendChild(document.createElement('div'));
  root.id = 'root';
  root.innerHTML = screen;
};
const BACK = '<button>Back</button>';

beforeEach(() => {
  jest.useFakeTimers();
  // Nothing has a place on this screen by itself.
  jest.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as unknown as DOMRectList);
  document.title = appIdentity.name;
  draw('<h1>Home</h1><button>Find</button>');
  followScreen('home', false);
});

test.each([
  { screen: `${BACK}<h2>Filters</h2><h1>Hotels</h1>`, told: 'Hotels', title: 'Hotels' },
  {
    screen: `${BACK}<h2>Preselected flights</h2>`,
    told: 'Preselected flights',
    title: 'Preselected flights',
  },
  { screen: `${BACK}<h1></h1><iframe></iframe>`, told: 'Back', title: appIdentity.name },
  { screen: `<div inert><h1>Home</h1></div><h1>Search</h1>`, told: 'Search', title: 'Search' },
  { screen: '<h1>Origin</h1><input autofocus aria-label="City">', told: '', title: 'Origin' },
])('a screen that opens is told by "$told"', ({ screen, told, title }) => {
  document.querySelector('button')?.focus();
  draw(screen);
  followScreen(screen, true);
  document.querySelector('input')?.focus();
  jest.advanceTimersByTime(3000);
  expect(document.activeElement?.textContent).toBe(told);
  expect(document.title).toBe(title);
});

test('a return leads back to what was pressed', () => {
  const home = [...(document.getElementById('root')?.childNodes ?? [])];
  const pressed = document.querySelector('button');
  pressed?.focus();
  followScreen('search', true);
  draw('<h1>Search</h1>');
  jest.advanceTimersByTime(3000);
  followScreen('home', false);
  document.getElementById('root')?.replaceChildren(...home);
  jest.advanceTimersByTime(3000);
  expect(document.activeElement).toBe(pressed);
});
