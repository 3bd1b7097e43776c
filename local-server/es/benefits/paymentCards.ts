/*
 * Keeps the cards issued in one world and answers requests to read, lock, unlock and reveal them.
 * A reveal takes two calls: the app fetches the public key for the PIN or for the card's details,
 * then sends an AES key wrapped with it and gets the secret encrypted under that key. Handlers
 * change the records in place, so a lock or an onboarding date shows in the next read.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, found } from '../../http'
import { forbidden, type Area } from '../../world'
import { esFamilies } from '../families'
import { encryptDetails, encryptPin, keyPairFor, unwrapKey } from './cardCipher'

/**
 * Both dates are optional and other fields are refused, so merging the parsed body overwrites just
 * the dates that were sent.
 */
const onboardingChange = z.strictObject({
  pin_code_first_viewed_date: z.iso.date().optional(),
  first_time_greeting_viewed_date: z.iso.date().optional(),
})

/**
 * For user 6105 the token is 9000000000006105, 16 digits like a card number, and a pan ending in
 * 0004 gives "0004" as the last four.
 */
const issue = (userId: number, displayName: string, pan: string, formFactor: 'physical' | 'virtual') => ({
  userId,
  card: { id: `card-${userId}`, displayName, lastFourDigits: pan.slice(-4), isLocked: false, formFactor },
  onboarding: { pin_code_first_viewed_date: null, first_time_greeting_viewed_date: null },
  pin: '2580',
  /** Stands for the card's number in the PIN block. */
  token: `900000000000${userId}`,
  details: { pan, expiration: { month: '5', year: String(new Date().getFullYear() + 3) }, cvc: '314' },
  password: '481205',
})

/** POST /local/es/members/6101/payment-card gives another member a card. */
export const esPaymentCards: Area = (world) => {
  const { self, me, byId } = world.state(esFamilies)
  const issued = [
    issue(6105, 'IRENE IGLESIAS', '5500000000000004', 'physical'),
    issue(6109, 'ALBA ROMERO', '5555555555554444', 'virtual'),
    issue(6110, 'ROCIO MARIN', '5200828282828210', 'physical'),
  ]

  // Gives undefined for a member without a card. The card route then answers an empty object,
  // while the onboarding routes pass the gap to found().
  const cardOf = ({ id }: { id: number }) => issued.find(({ userId }) => userId === id)

  /** The sender's card, which must be the one that the path names. */
  function named(c: Context) {
    const own = cardOf(me(c).user)
    // Having no card and naming another member's card end in the same refusal.
    return own && own.card.id === c.req.param('cardId') ? own : forbidden()
  }

  const setLocked = (isLocked: boolean) => async (c: Context) => {
    // Called for its check of the path's user alone; the card itself comes from named().
    self(c)
    await body(c, z.strictObject({}))
    return answer(Object.assign(named(c).card, { isLocked }))
  }

  const publicKey = (secret: 'pin' | 'pan') => async (c: Context) => {
    me(c)
    return c.text((await keyPairFor(secret)).publicKey)
  }

  world.api
    .get('/users/:userId/payment_card', (c) => answer(cardOf(self(c).user)?.card ?? {}))
    .get('/users/:userId/payment_card/onboarding_status', (c) =>
      answer(found(cardOf(self(c).user)).onboarding),
    )
    .post('/users/:userId/payment_card/onboarding_status', async (c) =>
      answer(Object.assign(found(cardOf(self(c).user)).onboarding, await body(c, onboardingChange))),
    )
    .post('/users/:userId/lock_payment_card/:cardId', setLocked(true))
    .post('/users/:userId/unlock_payment_card/:cardId', setLocked(false))
    .get('/healthy_benefits/cards/pin_reveal_public_key', publicKey('pin'))
    .get('/healthy_benefits/cards/pan_reveal_public_key', publicKey('pan'))
    .get('/healthy_benefits/cards/:cardId/reveal_pin', async (c) => {
      // The card is checked before the key is unwrapped, so a request for somebody else's card
      // ends before any decryption.
      const { pin, token } = named(c)
      const key = await unwrapKey('pin', c.req.query('encrypted_aes_key'))
      // The token goes along because encryptPin mixed it into the block, and the app has to take
      // it out again to read the PIN.
      return answer({ encryptedPinBlock: await encryptPin(key, pin, token), token })
    })
    .get('/healthy_benefits/cards/:cardId/reveal_pan', async (c) => {
      const { details, password } = named(c)
      const key = await unwrapKey('pan', c.req.query('encrypted_aes_key'))
      return answer({ encryptedData: await encryptDetails(key, details), password })
    })

  world.local.post('/es/members/:userId/payment-card', (c) => {
    const { id, firstName, lastName } = found(byId(c.req.param('userId'))).user
    issued.push(issue(id, `${firstName} ${lastName}`.toUpperCase(), '5105105105105100', 'physical'))
    return c.json({})
  })
}
