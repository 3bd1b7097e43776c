const main = document.querySelector('main')
const [video, picture, caption] = ['video', 'img', 'p'].map((name) => main.querySelector(name))
const models = JSON.parse(main.dataset.models)

/** To the app, which shows this page in a web view, or in a frame of its own. */
function tell(type, data) {
  const text = JSON.stringify({ type, data })
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text)
  else if (parent !== window) parent.postMessage(text, '*')
}

// Without a secure address there are no `mediaDevices` at all.
async function film() {
  video.srcObject = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } })
  tell('vto-authorization', { status: 'granted' })
  tell('vto-widget', { status: 'ready', details: { models: Object.keys(models).length } })
  tell('vto-detection', { status: 'started' })
  tell('wv-console', { timestamp: new Date().toISOString(), message: 'The camera is on', params: {} })
}
const filming = film().catch(() => {
  tell('vto-authorization', { status: 'denied' })
  caption.textContent = 'No camera'
  // Nothing is worn without a face.
  return new Promise(() => {})
})

let wanted
async function wear(frame) {
  wanted = frame
  tell('vto-loading', { isLoading: true })
  const model = models[frame.isClipOn ? frame.clipOnVtoId : frame.vtoId]
  await filming
  if (model) {
    picture.src = model.picture
    await picture.decode().catch(() => {})
  }
  if (wanted !== frame) return
  picture.hidden = !model
  caption.textContent = model ? `${model.name}${frame.isClipOn ? ' + clip-on' : ''}` : ''
  tell('vto-loading', { isLoading: false })
}

function listen({ data }) {
  const message = typeof data === 'string' && data.startsWith('{') ? JSON.parse(data) : undefined
  if (message?.type === 'vto-frame') wear(message.data)
}
// An iPhone tells the window, Android the document.
window.addEventListener('message', listen)
document.addEventListener('message', listen)

const own = Object.fromEntries(new URLSearchParams(location.search))
if (own.vtoId) wear(own)
