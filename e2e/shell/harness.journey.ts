import { storedAtSignIn } from '../harness/session'
import { expect, member, test } from '../harness'

const OF_A_SESSION = /^(@KivoMobile:|secure:|LAST_COUNTRY$)/
const DRAWN_ANEW = /:(token|refreshToken)$/

const sessionIn = (stored: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(stored)
      .filter(([key]) => OF_A_SESSION.test(key))
      .map(([key, value]) => [key, DRAWN_ANEW.test(key) ? 'a token' : value]),
  )

for (const person of [member(101), member(2101), member(6101), member(601)])
  test(`a journey that begins signed in has what the form would have stored (${person.country})`, async ({
    app,
    page,
  }) => {
    await app.signIn(person)
    expect(sessionIn(await storedAtSignIn(page.request, person))).toEqual(sessionIn(await app.storage()))
  })
