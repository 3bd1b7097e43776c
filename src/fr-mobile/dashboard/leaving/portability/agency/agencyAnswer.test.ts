import { readAgencyAnswer } from './agencyAnswer'

const SIGN_IN = 'https://agency.test/authorize?client_id=kivo&state=ours'

test.each([
  ['https://kivo.test/back?code=c-1&state=ours', { code: 'c-1', state: 'ours' }],
  ['https://kivo.test/back?error=access_denied&state=ours', 'refused'],
  [SIGN_IN, undefined],
  ['https://kivo.test/back?code=c-1', undefined],
  // On its way, the agency's site takes the answers of other sign-ins.
  ['https://agency.test/identity?code=c-2&state=theirs', undefined],
  ['https://agency.test/identity?error=login_required&state=theirs', undefined],
  ['about:blank', undefined],
])('%s brings back %j', (address, answer) => {
  expect(readAgencyAnswer(address, SIGN_IN)).toEqual(answer)
})
