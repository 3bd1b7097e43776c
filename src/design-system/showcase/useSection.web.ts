import { useEffect, useState } from 'react'
import type * as Phone from './useSection'

const read = () => new URLSearchParams(location.search).get('showcase')

/** The address names the section, so that a reload, a link and the browser's Back lead to it. */
export const useSection: typeof Phone.useSection = () => {
  const [section, setSection] = useState(() => read() ?? '')
  useEffect(() => {
    const follow = () => setSection((shown) => read() ?? shown)
    addEventListener('popstate', follow)
    // On a busy machine, Back may have been pressed since the page was drawn.
    follow()
    return () => removeEventListener('popstate', follow)
  }, [])

  function open(name: string) {
    // Inside the app, the address is the app's own.
    if (read() === null) return setSection(name)
    history.pushState(null, '', `?showcase=${name}`)
    // A section may have a router, which should know it too.
    dispatchEvent(new PopStateEvent('popstate'))
  }
  return [section, open]
}
