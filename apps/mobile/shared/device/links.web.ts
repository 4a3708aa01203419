type Links = typeof import('./links').links;

const ARRIVED = 'velmora:link';
const USED = 'velmora:used-link';

const address = () => location.pathname + location.search + location.hash;

/** In a browser the page's address is the first link, without the host: that one says nothing about a page. */
export const links: Links = {
  first: async () => (sessionStorage.getItem(USED) === address() ? null : address()),
  // The address stays, and is there again when the page is loaded anew.
  forgetFirst: () => sessionStorage.setItem(USED, address()),
  listen(listener) {
    const take = (event: Event) => listener((event as CustomEvent<string>).detail);
    window.addEventListener(ARRIVED, take);
    return () => window.removeEventListener(ARRIVED, take);
  },
};

declare global {
  /** For developers: hands the running app a link, as a phone does. */
  var openLink: (link: string) => void;
}
globalThis.openLink = (link) => {
  window.dispatchEvent(new CustomEvent(ARRIVED, { detail: link }));
};
