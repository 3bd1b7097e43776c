import { resetPaymentSheetCustomer } from '@stripe/stripe-react-native'
import { Image } from 'expo-image'
import { forgetMember } from '@/foundation/signOut'

jest.mock('expo-image', () => ({ Image: { clearMemoryCache: jest.fn(), clearDiskCache: jest.fn() } }))
const { FormerMember } = (
  globalThis as unknown as { expo: { modules: Record<string, { forget: jest.Mock }> } }
).expo.modules

test('a sign-out empties what the phone and the kits keep by themselves, though none of them has loaded', async () => {
  expect(await forgetMember()).toBe(true)
  for (const forget of [FormerMember?.forget, resetPaymentSheetCustomer, Image.clearDiskCache])
    expect(forget).toHaveBeenCalled()
})
