// A phone follows the link into the app. In a browser that has run the app, it goes to the app's own tab.
addEventListener('click', (event) => {
  const link = event.target.closest('a')?.href
  if (!link || !localStorage.getItem('COUNTRY')) return
  event.preventDefault()
  localStorage.setItem('kivo-link', link)
  localStorage.removeItem('kivo-link')
  close()
})
