import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useGetUserPaymentCard } from '@/api-sdk/es/paymentCard'
import { Logger } from '@/foundation/logger'
import { useLoadPaymentCardPAN } from './useLoadSecret'

jest.mock('../../../config', () => ({ useEsConfig: () => ({ CARD_CIPHER_IV: '00'.repeat(16) }) }))
const server = withLocalServer()

test('the number of a card that has been replaced never shows as the new one’s', async () => {
  jest.spyOn(Logger, 'error').mockImplementation(() => {})
  let newId: string | undefined
  const { result, rerender } = renderApiHook(
    server,
    () => {
      const own = useGetUserPaymentCard().data?.id
      const paymentCardId = newId ?? own ?? ''
      return useLoadPaymentCardPAN({ paymentCardId, enabled: true })
    },
    { as: 6105 },
  )
  await waitFor(() => expect(result.current.data?.pan).toMatch(/^\d{16}$/))
  newId = 'replacement'
  rerender(undefined)
  expect(result.current.data).toBeUndefined()
  await waitFor(() => expect(result.current.isError).toBe(true))
})
