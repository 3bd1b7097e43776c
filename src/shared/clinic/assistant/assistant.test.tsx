import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { openAsAssistant } from '@local-server/common/clinic/envelopes'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { CommonApiSdkProvider } from '@/api-sdk/core'
import { ClinicAiProvider, useClinicAiContext } from './ClinicAiProvider'
import { useEncryptMessagesForAi, type MessageForAi } from './encryptForAi'

const local = withLocalServer()
const messages = ['Fièvre', 'Toux'].map((message): MessageForAi => ({
  author: 'user',
  message,
  medicalConversationPartId: `p-${message.length}`,
}))

function renderAssistant(isEnabled: boolean) {
  const { sdk } = renderApiHook(local, () => null, { as: 101 })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <CommonApiSdkProvider {...sdk}>
      <ClinicAiProvider isEnabled={isEnabled}>{children}</ClinicAiProvider>
    </CommonApiSdkProvider>
  )
  return renderHook(() => ({ ...useClinicAiContext(), encrypt: useEncryptMessagesForAi() }), { wrapper })
    .result
}

test('with the assistant off, nothing asks for its key', async () => {
  const assistant = renderAssistant(false)
  await act(() =>
    expect(assistant.current.encrypt(messages)).rejects.toThrow('Encryption key is not set yet'),
  )
  expect(local.requests.join()).not.toContain('ai_public_key')
})

test('messages are encrypted for the assistant alone, in their order', async () => {
  const assistant = renderAssistant(true)
  await waitFor(() => expect(assistant.current.encryptionKey).toBeDefined(), { timeout: 10_000 })
  const envelopes = (await assistant.current.encrypt(messages)).map((one) => one.messageEncrypted)
  expect(await Promise.all(envelopes.map(openAsAssistant))).toEqual(['Fièvre', 'Toux'])
  expect(JSON.parse(envelopes[0]!).recipients).toMatchObject([
    { header: { kid: expect.stringMatching(/^service:/) } },
  ])
})
