import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { files } from '@/platform/files'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { frStore } from '../../../store/frStore'
import { documentUpload } from './feature'

jest.mock('@/shared/common-mobile/papers/looking/DocumentPreview', () => ({ DocumentPreview: () => null }))
jest.mock('../../help/support-chat/ContactUsLink', () => ({ ContactUsLink: () => null }))
const local = withLocalServer()

const isAt = (name: string) => waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name))

test.each([
  ['a claim', { relatedCareEventId: 1101 }],
  ['a request', { documentGroupId: 1301 }],
  ['a child’s certificate', { documentType: 'attestation' as const, selectedBeneficiaryId: 203 }],
])(
  'a paper for %s that we know is told once its page is gone, and another goes there too',
  async (_, purpose) => {
    local.signIn(101)
    const routes = { CareEventDetail: screenSaying('claim'), InsuranceTab: screenSaying('tab') }
    await renderApp(testApp([documentUpload, { routes }], { store: frStore }))
    await screen.findByText('Dashboard')
    const fileUri = await files.write('cache', 'paper.pdf', new TextEncoder().encode('%PDF-1.7 paper'))
    local.fault({ path: '/insurance_documents', method: 'POST', status: 409, kivocode: 322 })
    act(() => rootNavigation.navigate('UploadDocument', purpose))
    const file = { fileUri, fileName: 'paper.pdf', mimeType: 'application/pdf' }
    act(() => rootNavigation.navigate('UploadPreview', { ...purpose, ...file }))
    fireEvent.press(await screen.findByText('Send'))
    await isAt('Dashboard')
    fireEvent.press(await screen.findByText('What now?'))
    await isAt('UploadedDuplicate')
    fireEvent.press(await screen.findByText('Send another document'))
    await isAt('UploadDocument')
    expect(rootNavigation.getCurrentRoute()?.params).toMatchObject(purpose)
    expect(rootNavigation.getCurrentRoute()?.params).not.toHaveProperty('fileUri')
  },
)
