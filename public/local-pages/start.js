import { signIn, wipePhone } from './signIn.js'

const phone = document.getElementById('phone')
const tool = document.getElementById('tool')
const wide = matchMedia('(width >= 840px)')

const frameIn = (place) => place.querySelector('iframe')
const chosenRow = () => document.querySelector('[aria-current]')

/** Always a new frame: sending an old one elsewhere would add a step to the browser's history. */
function showFrame(place, properties) {
  frameIn(place)?.remove()
  return place.appendChild(Object.assign(document.createElement('iframe'), properties))
}

function openApp(src = '/app', country) {
  if (country) localStorage.setItem('COUNTRY', country)
  const frame = showFrame(phone, { src, allow: 'camera; microphone', title: 'The Kivo app' })
  // The app says so when Back finds nothing left to close.
  frame.addEventListener('kivo-leave', () => (wide.matches ? history.back() : closeApp()))
  return frame
}

function closeApp() {
  frameIn(phone).remove()
  // While it runs, the app keeps an entry of its own in the history.
  if (history.state) history.back()
  chosenRow()?.focus()
}

async function choose(row) {
  const { address, country, email } = row.dataset
  chosenRow()?.removeAttribute('aria-current')
  row.setAttribute('aria-current', 'true')
  frameIn(phone)?.remove()
  await wipePhone()
  if (row !== chosenRow()) return

  const frame = openApp(address, country)
  frame.focus()
  if (email) await signIn(frame, email, document.getElementById('password').textContent)
}

function openMail(event) {
  const mail = event.target.closest('a[data-country]')
  if (!mail) return
  event.preventDefault()
  frameIn(phone)?.remove()
  openApp(mail.href, mail.dataset.country).focus()
}

/** In a wide window the mailbox and the notifications stand beside the running app. */
function openTool(event) {
  if (!wide.matches) return
  event.preventDefault()
  const link = event.currentTarget
  const frame = showFrame(tool, { src: link.href, title: link.textContent })
  frame.onload = () => frame.contentDocument.addEventListener('click', openMail)
  frame.focus()
  tool.querySelector('.back').onclick = () => {
    frame.remove()
    link.focus()
  }
}

/** A wide window always shows the app; a narrow one after a reload or a step forward, if it did before. */
function resume() {
  if (!frameIn(phone) && (wide.matches || history.state)) openApp()
}

for (const row of document.querySelectorAll('[data-address]')) row.onclick = () => choose(row)
for (const link of document.querySelectorAll('[data-beside]')) link.onclick = openTool
phone.querySelector('.back').onclick = closeApp
wide.addEventListener('change', resume)
addEventListener('popstate', resume)
resume()
