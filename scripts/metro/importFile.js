// What import() calls in the browser's files. A browser never asks again for a module's file that once didn't
// arrive, nor runs another that imports it. So the next try imports copies of these files.
const lost = new Set()
/** The addresses of the copies, or what will give them. */
const copies = new Map()

const addressOf = async (name) => (await copies.get(name)) ?? new URL(name, import.meta.url).href

/**
 * A newer release has taken the place of this one, and only the page's next start knows its files. Only after a press:
 * what loads by itself, such as a later icon, must not throw away what the member is typing. And once for each file: a
 * page that lacks one for another reason would never come to rest.
 */
function startAnew(name) {
  const isPressed = navigator.userActivation?.isActive && !document.activeElement?.matches('input, textarea')
  const mark = `missing ${name}`
  if (!isPressed || sessionStorage.getItem(mark)) return
  sessionStorage.setItem(mark, 'true')
  location.reload()
}

async function copy(name) {
  const answer = await fetch(new URL(name, import.meta.url))
  if (answer.status === 404) startAnew(name)
  if (!answer.ok) throw new Error(`${name} didn't arrive (${answer.status})`)
  let code = await answer.text()
  for (const [text, needed] of code.matchAll(/"\.\/([\w-]+\.js)"/g)) {
    await importFile(needed).catch(() => importFile(needed))
    code = code.replaceAll(text, JSON.stringify(await addressOf(needed)))
  }
  return URL.createObjectURL(new Blob([code], { type: 'text/javascript' }))
}

async function importFile(name) {
  try {
    if (lost.has(name) && !copies.has(name)) copies.set(name, copy(name))
    return await import(await addressOf(name))
  } catch (error) {
    lost.add(name)
    copies.delete(name)
    throw error
  }
}

globalThis.importFile = importFile
