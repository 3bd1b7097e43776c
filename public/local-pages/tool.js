// Beside the app, the start page opens the links itself.
if (window.frameElement) document.body.classList.add('beside')
else
  addEventListener('click', ({ target }) => {
    // The app opens in the stored country, so a mail stores its own before it leaves.
    const country = target.closest('a')?.dataset.country
    if (country) localStorage.setItem('COUNTRY', country)
  })
