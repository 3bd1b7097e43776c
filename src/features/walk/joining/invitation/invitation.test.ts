import { getInvitationAddresses } from './invitation'

test.each([
  ['CAMILLE7', 'referral=CAMILLE7'],
  ['A&B/ é', 'referral=A%26B%2F%20%C3%A9'],
  [null, ''],
])('the invitation of somebody whose code is %s', (code, query) => {
  expect(getInvitationAddresses(code, { linkHost: 'site.test', apiHost: 'https://api.test' })).toEqual({
    invitationURL: `https://site.test/walking_challenge?${query}`,
    invitationQRCodeURL: `https://api.test/gamification/walking_challenge/invitation?${query}`,
  })
})
