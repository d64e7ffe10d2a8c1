let scene = '';

const write = () => history.replaceState(history.state, '', `#/${scene}`);

/** Names the current screen in the address bar. The address never opens one: a reload starts anew. */
export function showScene(name: string) {
  scene = name;
  write();
}

/** Tells the page's language, by which screen readers choose their voice. */
export function showLanguage(language: string) {
  document.documentElement.lang = language;
}

// Going back in the browser brings an older address along.
addEventListener('popstate', write);

// Otherwise a swipe from the edge would leave the app.
document.documentElement.style.overscrollBehavior = 'none';
document.body.style.overscrollBehavior = 'none';
