import { deleteCookies, deleteStorages } from './cleaners'
import { LOCAL_STORAGE_FRENCH_QUALIFICATION } from './storageKeys'

/** As a browser keeps it: each removal moves the later names up. */
function storageOf(...names: string[]) {
  return {
    get length() {
      return names.length
    },
    key: (index: number) => names[index] ?? null,
    removeItem: (name: string) => void names.splice(names.indexOf(name), 1),
    names,
  }
}

test('the cleaners leave what is on their lists, and nothing else', () => {
  const localStorage = storageOf(
    'draft',
    'seen',
    LOCAL_STORAGE_FRENCH_QUALIFICATION,
    '@KivoMobile:token',
    'debug:all',
    'member[101]:paid-orders',
  )
  const sessionStorage = storageOf('step', 'referringPartnerName', 'debug')
  const jar = new Map([
    ['_pk_id.1', 'a'],
    ['member', 'b=c'],
  ])
  const document = {
    get cookie() {
      return [...jar].map((entry) => entry.join('=')).join('; ')
    },
    set cookie(text) {
      if (text.includes('max-age=0')) jar.delete(text.split('=')[0] ?? '')
    },
  }
  Object.assign(globalThis, { localStorage, sessionStorage, document })
  deleteStorages()
  deleteCookies()
  expect(localStorage.names).toEqual([
    LOCAL_STORAGE_FRENCH_QUALIFICATION,
    '@KivoMobile:token',
    'debug:all',
    'member[101]:paid-orders',
  ])
  expect(sessionStorage.names).toEqual(['referringPartnerName'])
  expect([...jar.keys()]).toEqual(['_pk_id.1'])
})
