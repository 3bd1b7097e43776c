import { addStyleOnce, element, systemWords } from './page.web'

const CSS = `
#kivo-banners { position: fixed; z-index: 100000; top: 8px; left: 0; right: 0; display: grid; gap: 8px;
  width: min(100% - 16px, 420px); margin: auto; font: 400 0.875rem/1.43 FilsonProKivo-Regular, sans-serif; }
#kivo-banners > div { display: flex; align-items: start; border: 1px solid #dbe2f4; border-radius: 16px;
  background: #fff; box-shadow: 0 2px 20px #46475433; }
#kivo-banners button { min-width: 44px; min-height: 44px; padding: 0; border: 0; border-radius: 16px;
  background: none; color: #464754; font: inherit; cursor: pointer; }
#kivo-banners button:first-child { flex: 1; padding: 12px 0 12px 16px; text-align: start; overflow-wrap: anywhere; }
#kivo-banners button:last-child { font-size: 1.5rem; }
#kivo-banners button:focus-visible { outline: 2px solid #2f33a8; }
#kivo-banners b { display: block; color: #282830; font-size: 1rem;
  font-family: FilsonProKivo-Medium, sans-serif; font-weight: 500; }`

const tray = () => document.getElementById('kivo-banners')

let place: HTMLElement | undefined

/** A phone shows notifications above the lock too, and in a page only what lies inside the lock can be pressed. */
export function placeBanners(parent: HTMLElement) {
  place = parent
  parent.append(tray() ?? '')
}

/** A notification as a phone would show it. It stays until it is pressed or closed. */
export function showBanner(title: string, body: string, onPress: () => void) {
  addStyleOnce('kivo-banners-style', CSS)
  if (!tray()) (place ?? document.body).append(element('div', { id: 'kivo-banners' }))
  const banner = element(
    'div',
    { role: 'alert', onclick: () => banner.remove() },
    element('button', { onclick: onPress }, element('b', {}, title), body),
    element('button', { ariaLabel: systemWords().close }, '×'),
  )
  tray()?.prepend(banner)
}

export const dismissBanners = () => tray()?.remove()
