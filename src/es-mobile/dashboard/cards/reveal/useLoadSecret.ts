import { useEffect, useEffectEvent, useState } from 'react'
import { fitShape, useApiSdk, type Api } from '@/api-sdk/core'
import {
  getPanReveal,
  getPinReveal,
  usePaymentCardPanRevealPublicKey,
  usePaymentCardPinRevealPublicKey,
} from '@/api-sdk/es/paymentCard'
import { Logger } from '@/foundation/logger'
import { useEsConfig } from '../../../config'
import type { PaymentAESEncryption } from './PaymentAESEncryption'

interface RevealedCardDetails {
  pan: string
  expiration?: { month: string; year: string }
  cvc?: string
  password?: string
}

interface Asked {
  paymentCardId: string
  enabled: boolean
}

type Reveal<Secret> = (
  cipher: PaymentAESEncryption,
  ...request: [api: Api, cardId: string, wrappedKey: string]
) => Promise<Secret>

/** One exchange for each key and card. The secret lives in this state alone, and goes with its sheet. */
function useLoadSecret<Secret>(
  name: 'PIN' | 'PAN',
  { paymentCardId, enabled }: Asked,
  { data: publicKey, isError: isKeyMissing }: { data?: string; isError: boolean },
  reveal: Reveal<Secret>,
) {
  const { rawApi } = useApiSdk()
  const { CARD_CIPHER_IV } = useEsConfig()
  const [outcome, setOutcome] = useState<{ cardId: string; secret?: Secret }>()

  const exchange = useEffectEvent(async (cardId: string, key: string) => {
    const api = rawApi.pinToSession()
    const { PaymentAESEncryption } = await import('./PaymentAESEncryption')
    const cipher = new PaymentAESEncryption(CARD_CIPHER_IV).loadPublicKey(key)
    return reveal(cipher, api, cardId, cipher.encrypt(PaymentAESEncryption.generateRandomKey()))
  })
  useEffect(() => {
    if (!enabled || !paymentCardId || !publicKey) return undefined
    let isWanted = true
    const end = (secret?: Secret) => void (isWanted && setOutcome({ cardId: paymentCardId, secret }))
    exchange(paymentCardId, publicKey).then(end, () => {
      // Without the error: a parser's can quote the decrypted card.
      Logger.error(`Error occured when fetching and decrypting card ${name}`)
      end()
    })
    return () => void (isWanted = false)
  }, [name, enabled, paymentCardId, publicKey])

  // The card can be replaced while its sheet is open: what it had mustn't pass for the new one's.
  const own = outcome?.cardId === paymentCardId ? outcome : undefined
  const data = own?.secret
  const isError = (own !== undefined && data === undefined) || (isKeyMissing && !publicKey)
  return { data, isError, isInitialLoading: data === undefined && !isError }
}

export function useLoadPaymentCardPIN(asked: Asked) {
  const publicKey = usePaymentCardPinRevealPublicKey({ enabled: asked.enabled })
  return useLoadSecret('PIN', asked, publicKey, async (cipher, ...request) => {
    const answer = await getPinReveal(...request)
    return cipher.decryptCardPin(answer.encrypted_pin_block, answer.token)
  })
}

const DETAILS = {
  pan: 'string',
  'expiration?': { month: 'id', year: 'string' },
  'cvc?': 'string',
  'password?': 'string',
} as const

export function useLoadPaymentCardPAN(asked: Asked) {
  const publicKey = usePaymentCardPanRevealPublicKey({ enabled: asked.enabled })
  return useLoadSecret('PAN', asked, publicKey, async (cipher, ...request) => {
    const answer = await getPanReveal(...request)
    // The issuer leaves padding of its own in the text.
    const card: object = JSON.parse(cipher.decrypt(answer.encrypted_data).replaceAll('\u0010', ''))
    const details = fitShape<RevealedCardDetails>({ ...card, password: answer.password }, DETAILS)
    if (!details.fits) throw new Error('Not a card')
    return details.value
  })
}
