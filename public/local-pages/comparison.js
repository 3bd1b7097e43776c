// The app follows the addresses of the page that it frames, and a frame doesn't tell them by itself.
const tell = () => parent.postMessage({ address: location.href }, '*')
tell()
addEventListener('hashchange', tell)

// A frame shares the app's history: a new entry would have to be gone back through.
addEventListener('click', (event) => {
  const link = event.target.closest('a')
  if (!link) return
  event.preventDefault()
  location.replace(link.href)
})
