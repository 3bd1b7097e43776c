const desk = document.querySelector('#desk')
const output = document.querySelector('output')
let drawn

/** Draws the desk anew when the server holds something else, and keeps the reader's place. */
async function refresh() {
  const page = await (await fetch(location.pathname)).text()
  const isWriting = [...desk.querySelectorAll('input')].some(({ value }) => value)
  if (page === drawn || isWriting) return
  drawn = page
  const controls = () => [...desk.querySelectorAll('summary, button, input, a')]
  const focused = controls().indexOf(document.activeElement)
  const open = desk.querySelector('details[open]')?.id
  desk.replaceChildren(...new DOMParser().parseFromString(page, 'text/html').querySelector('#desk').children)
  if (open) document.getElementById(open)?.setAttribute('open', '')
  controls()[focused]?.focus({ preventScroll: true })
}

async function send(path, body) {
  output.value = 'Sending…'
  try {
    const response = await fetch(`/local/clinic/${path}`, { method: 'POST', body })
    output.value = response.ok ? 'Done.' : (await response.json()).message
    return response.ok
  } catch (error) {
    output.value = `Not sent: ${error.message}`
    return false
  }
}

desk.addEventListener('click', async ({ target: { dataset } }) => {
  if (dataset.body && (await send(dataset.path, dataset.body))) await refresh()
})

desk.addEventListener('submit', async (event) => {
  event.preventDefault()
  const form = event.target
  if (!(await send(form.dataset.path, JSON.stringify({ text: form.elements.text.value })))) return
  form.reset()
  await refresh()
})

// The member's messages show by themselves. A server that is away for a moment is asked again.
setInterval(() => document.hidden || refresh().catch(() => {}), 2000)
