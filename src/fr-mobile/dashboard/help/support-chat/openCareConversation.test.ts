import type { Api } from '@/api-sdk/core'
import { openCareConversation, type CareConversationOptions } from './openCareConversation'

jest.mock('../../../notBuilt', () => ({ notBuilt: [] }))

const initialMessage = 'Bonjour'

test.each<[CareConversationOptions, string | undefined, string, object]>([
  [
    { careEvent: { id: 7 }, initialMessage },
    'enabled',
    'AsyncContactForm',
    { initialMessage: null, careContext: { care_event_id: 7 } },
  ],
  [
    { forceAsync: true, initialMessage, allowInitialMessageInAsync: true },
    'enabled',
    'AsyncContactForm',
    { initialMessage },
  ],
  [{ page: 'coverage' }, 'async_only', 'AsyncContactForm', { careContext: { page: 'coverage' } }],
  [{ modal: true, initialMessage }, 'enabled', 'ContactCareModal', { leftIcon: 'Close', initialMessage }],
  [{}, undefined, 'ContactCare', {}],
])('%j with the chat %s opens %s', async (options, status, route, params) => {
  const navigate = jest.fn()
  const get = async () => (status ? { sync_status: status } : Promise.reject(new Error('No network')))
  await openCareConversation({ ...options, navigation: { navigate }, api: { get } as unknown as Api })
  expect(navigate.mock.calls).toMatchObject([[route, params]])
})
