import type { ApiSdk } from '@/api-sdk/core'
import { useSyncStatusQuery } from '@/api-sdk/fr/insurance/support'
import { entryPointOf } from './entryPoint'
import { openCareConversation, type CareConversationOptions } from './openCareConversation'

const initialMessage = 'Bonjour'
const answer = jest.spyOn(useSyncStatusQuery, 'fetch')
const open = async (options: CareConversationOptions, isFocused = () => true) => {
  const dispatch = jest.fn()
  await openCareConversation({ ...options, navigation: { dispatch, isFocused }, sdk: {} as ApiSdk })
  return dispatch.mock.calls.map(([{ payload }]) => [payload.name, payload.params])
}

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
])('%j with the chat %s opens %s', async (options, syncStatus, route, params) => {
  if (syncStatus) answer.mockResolvedValue({ syncStatus })
  else answer.mockRejectedValue(new Error('No network'))
  expect(await open(options)).toMatchObject([[route, params]])
})

test('a server that never answers holds nobody up, and whoever has left stays away', async () => {
  jest.useFakeTimers()
  answer.mockReturnValue(new Promise(() => {}))
  const opened = [open({}), open({}, () => false)]
  await jest.advanceTimersByTimeAsync(3000)
  expect(await Promise.all(opened)).toMatchObject([[['ContactCare', {}]], []])
})

test.each([
  [{ page: 'coverage', userId: 1, healthGuarantee: { title: 'Lunettes' } }, 'coverage_table', 'Lunettes'],
  [{ page: 'coverage', healthGuarantee: { title: 'Lunettes' } }, 'coverage', 'Lunettes'],
  [{ page: 'help_section_contact', helpCenterContext: { slugs: ['mon-soin'] } }, 'help_center', 'mon soin'],
  [{ page: 'payment', userId: 1 }, 'payment', undefined],
])('the assistant knows %j by %s and "%s"', (subject, entryPoint, title) => {
  expect(entryPointOf(subject)).toEqual({ entryPoint, entryPointContext: { title } })
})
