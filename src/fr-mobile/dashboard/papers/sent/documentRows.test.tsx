import { NavigationContext } from '@react-navigation/native'
import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import type { PecStatusType } from '@/api-sdk/fr/insurance/pecRequests'
import { authHelpers, CommonApiSdkProvider, createCamelCaseApi, queryClient } from '@/api-sdk/core'
import { Image } from '@/platform/Image'
import { SecuredFastImage } from '@/shared/common-mobile/pictures/SecuredFastImage'
import { formatDate } from '@/foundation/dates'
import { translator } from '@/foundation/texts'
import { createTestApi } from '@test/api'
import { aDocument } from '@test/frClaims'
import { JustUploadedHighlight } from './JustUploadedHighlight'
import { getPecStage, toPecTag, type PecStage } from './pecRequestTag'
import { FileUpload, FileUploadReducer, selectUploadOfDocument } from '../uploads/fileUploads'
import { destinationOf } from './useOpenDocumentDetails'

const day = (fromToday: number) =>
  formatDate(new Date().setDate(new Date().getDate() + fromToday), 'yyyy-mm-dd')

test.each([
  ['pec_pending', 5, 6, 'received'],
  ['pec_pending', 1, 2, 'unanswered'],
  ['pec_delayed', 2, null, 'delayed'],
  ['pec_delayed', -2, null, 'unanswered'],
  ['pec_delayed', -2, 0, 'unanswered'],
  ['pec_pending', -2, -1, undefined],
  ['pec_acknowledged', 5, null, 'hospitalInformed'],
  ['pec_acknowledged', -1, 0, 'hospitalInformed'],
  ['pec_acknowledged', -2, -1, 'processing'],
  ['pec_invoiced', -40, -30, 'processing'],
  ['pec_paid', -60, -59, 'paid'],
  ['pec_rejected', 5, 6, 'rejected'],
  ['pec_anew' as PecStatusType, 5, 6, undefined],
  [undefined, -2, -1, undefined],
] as const)('a hospital request that is %s, for the days %i to %s: %s', (status, start, end, stage) => {
  const stay = { careDate: day(start), careEndDate: end === null ? null : day(end) }
  expect(getPecStage(stay, status)).toBe(stage)
})

test('a month after the stay, only how the request ended is tagged', () => {
  const tagOf = (end: number, stage: PecStage) =>
    toPecTag({ careDate: day(-40), careEndDate: day(end) }, stage, translator())?.tagText
  expect([tagOf(-29, 'processing'), tagOf(-30, 'processing'), tagOf(-30, 'paid')]).toEqual([
    'pec.tag.processing',
    undefined,
    'pec.tag.paid',
  ])
})

test('a picture carries the token of the moment, and only to our server', () => {
  const rawApi = createTestApi()
  const sdk = {
    rawApi,
    camelCaseApi: createCamelCaseApi(rawApi),
    queryClient,
    currentUserIdGetter: () => 1,
    dispatch: jest.fn(),
  }
  function headersFor(uri: string) {
    render(
      <CommonApiSdkProvider {...sdk}>
        <SecuredFastImage uri={uri} />
      </CommonApiSdkProvider>,
    )
    return screen.UNSAFE_getByType(Image).props.source.headers
  }
  expect(headersFor('http://local/api/a.png')).toBeUndefined()
  authHelpers.set('token', 'secret')
  expect(headersFor('http://local/api/a.png')).toEqual({ Authorization: 'Bearer secret' })
  expect(headersFor('http://local/api.example.org/a.png')).toBeUndefined()
})

test('an upload is highlighted until its document has been seen, not before', () => {
  jest.useFakeTimers()
  const upload = {
    ...FileUpload({ fileUri: '/a.pdf', fileCategory: 'insuranceDocument' }),
    response: [{ id: 7 }],
  }
  const store = configureStore({
    reducer: { fileUploads: FileUploadReducer },
    preloadedState: { fileUploads: [upload] },
  })
  const row = (isFocused: boolean): ReactElement => (
    <Provider store={store}>
      <NavigationContext value={{ isFocused: () => isFocused, addListener: () => () => {} } as never}>
        <JustUploadedHighlight documentId={7}>{null}</JustUploadedHighlight>
      </NavigationContext>
    </Provider>
  )
  const uploadsAfter = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds))
    return selectUploadOfDocument(store.getState() as never, 7) ? 1 : 0
  }
  render(row(false))
  expect([uploadsAfter(1500), uploadsAfter(500)]).toEqual([1, 1])
  screen.rerender(row(true))
  expect([uploadsAfter(1500), uploadsAfter(500)]).toEqual([1, 0])
  jest.useRealTimers()
})

test('a document of a type that this version of the app doesn’t know isn’t taken for an upload', () => {
  const routeOf = (entry: Parameters<typeof destinationOf>[0]) => destinationOf(entry, () => false).route
  expect(routeOf(aDocument({ type: 'newer' as never }))).toBe('InsuranceDocumentDetails')
  expect(routeOf(FileUpload({ fileUri: '/a.pdf' }))).toBe('FileUploadPreview')
})
