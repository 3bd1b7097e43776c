/** Reads a parameter of the page's address and removes it, so that neither a reload nor the history repeats it. */
function takeParameter(name: string) {
  const address = new URL(location.href)
  const value = address.searchParams.get(name)
  if (value === null) return null
  address.searchParams.delete(name)
  history.replaceState(history.state, '', address)
  return value
}

/** What the app was started with. Both are taken at once, before the history can get a second entry. */
export const startedWith = { link: takeParameter('link'), notification: takeParameter('notification') }

/** For what a phone's system would draw above the app. Texts go in as text, never as markup. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const node = Object.assign(document.createElement(tag), properties)
  node.append(...children)
  return node
}

export function addStyleOnce(id: string, css: string) {
  if (!document.getElementById(id)) document.head.append(element('style', { id }, css))
}

const WORDS = {
  en: {
    close: 'Close',
    touchSensor: 'Touch the sensor',
    settings: 'You can change permissions beside your browser’s address bar.',
  },
  fr: {
    close: 'Fermer',
    touchSensor: 'Toucher le capteur',
    settings: 'Les autorisations se règlent à côté de la barre d’adresse de votre navigateur.',
  },
  nl: {
    close: 'Sluiten',
    touchSensor: 'De sensor aanraken',
    settings: 'Je wijzigt toestemmingen naast de adresbalk van je browser.',
  },
  es: {
    close: 'Cerrar',
    touchSensor: 'Tocar el sensor',
    settings: 'Puedes cambiar los permisos junto a la barra de direcciones de tu navegador.',
  },
}

export const inPageLanguage = <Words>(all: Record<keyof typeof WORDS, Words>) =>
  all[document.documentElement.lang.slice(0, 2) as keyof typeof WORDS] ?? all.en

/** The few words that a phone's system would say itself. */
export const systemWords = () => inPageLanguage(WORDS)
