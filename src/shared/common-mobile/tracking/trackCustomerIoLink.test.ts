import { trackCustomerIoLink } from './trackCustomerIoLink'

jest.mock('@/platform/settings', () => ({ setting: (name: string) => `https://${name}` }))

test.each([
  [
    '42/x?y',
    ['https://CUSTOMER_IO_LINK_HOST/click/42%2Fx%3Fy', 'https://CUSTOMER_IO_MAIL_HOST/click/42%2Fx%3Fy'],
  ],
  ['..', []],
  ['', []],
])(
  'the link id "%s" never leaves its path segment, and a failure is kept from the caller',
  async (id, addresses) => {
    const fetch = jest
      .spyOn(globalThis, 'fetch')
      .mockReset()
      .mockRejectedValue(new TypeError('Network request failed'))
    await trackCustomerIoLink(id)
    expect(fetch.mock.calls).toEqual(addresses.map((address) => [address, { method: 'POST' }]))
  },
)
