import { useEffect, useState } from 'react'

/** The element with this id, once the page has it. With `retry` it is looked for until then, every so many ms. */
export function usePageElement(id: string, retry?: number) {
  const [element, setElement] = useState<HTMLElement | null>(null)
  useEffect(() => {
    const find = () => setElement(document.getElementById(id))
    find()
    if (!retry || element) return
    const timer = setInterval(find, retry)
    return () => clearInterval(timer)
  })
  return element
}
