import { configureStore } from '@reduxjs/toolkit'
import { act as press, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import type { AuthorizationState, CareAct } from '@/api-sdk/es/authorizations'
import { mapAlgoliaItem } from '@/api-sdk/es/doctorRecords'
import type { EsDependent } from '@/api-sdk/es/family'
import { getCareActLabel } from './care-acts/careActLabels'
import { authorization, EMPTY_REQUEST } from './authorizationSlice'
import { afterCareAct, canBeSent, lacksInformation, specialtyTagOf, withPerson } from './steps'
import { useAuthorization } from './useAuthorization'

const act = (fields: Partial<CareAct> = {}): CareAct => ({
  kivoId: '41000-210',
  service: '',
  emoji: '',
  specialty: 'TRAUMATOLOGIA',
  scope: 'clinic',
  requiresMedicalReport: false,
  needsAuthorization: true,
  needsPrescription: true,
  ...fields,
})
const page = { fileUri: 'file:///page.jpg' }
const place = mapAlgoliaItem({ objectID: 'zh-1' })
const entry = (id: number) => ({ id, user: { id: id - 200 } }) as EsDependent

test.each([
  ['RESONANCIA MAGNETICA (RM).DE RODILLA', 'Resonancia Magnetica (rm) de Rodilla'],
  ['ECOGRAFIA ABDOMINAL,CON CONTRASTE', 'Ecografia Abdominal, con Contraste'],
  ['TAC( CRANEO )', 'Tac (craneo)'],
  ['CIRUGIA:EXTIRPACION DE LA VESICULA', 'Cirugia: Extirpacion de la Vesicula'],
  ['  DE  LOS  PIES', 'de los Pies'],
  ['BIOPSIA,ETC.,SIN INGRESO', 'Biopsia, Etc., sin Ingreso'],
])('"%s" reads "%s"', (service, label) => {
  expect(getCareActLabel({ service })).toBe(label)
})

test.each([
  [act({ needsAuthorization: false }), [entry(6301)], 'NoAuthorizationNeeded', null],
  [act(), [entry(6301)], 'AuthorizationInformationForm', 6301],
  [act(), [entry(6301), entry(6303)], 'AuthorizationDependentSelection', null],
  [act(), [], 'AuthorizationDependentSelection', null],
])('the step after a care act, case %#', (careAct, family, next, dependentId) => {
  expect(afterCareAct(EMPTY_REQUEST, careAct, family)).toMatchObject({ next, request: { dependentId } })
})

test('the papers stay with their care act and their person, and never go to another', () => {
  const held = { ...EMPTY_REQUEST, careAct: act(), dependentId: 6303, files: [page] }
  expect([6303, 6301].map((id) => withPerson(held, id).files)).toEqual([[page], []])
  expect(afterCareAct(held, act(), []).request.files).toEqual([page])
  expect(afterCareAct(held, act({ kivoId: '12000-101' }), []).request.files).toEqual([])
  // The person has left the family since, and only the member is left.
  expect(afterCareAct(held, act(), [entry(6301)]).request).toMatchObject({ dependentId: 6301, files: [] })
})

const stay = {
  careAct: act({ scope: 'doubt' }),
  files: [page],
  hospital: place,
  hospitalizationDate: '2040-01-01',
}

test.each<[string, Partial<AuthorizationState>, boolean, boolean]>([
  ['no prescription', { careAct: act(), performer: place }, false, false],
  ['no report', { careAct: act({ requiresMedicalReport: true }), files: [page] }, false, true],
  ['a doctor in place of a stay', { ...stay, hospital: null, performer: place }, true, false],
  ['a stay without a night', { ...stay, hospitalizationOvernightStay: false }, true, false],
  ['a stay whose night was skipped', { ...stay, performer: place }, true, true],
])('%s', (_, fields, isReady, isLacking) => {
  const request = { ...EMPTY_REQUEST, ...fields }
  expect([canBeSent(request), lacksInformation(request)]).toEqual([isReady, isLacking])
})

test('only an id of two parts names a specialty', () => {
  const codes = ['41000-210', '41000', '41000-2-1'].map((kivoId) => specialtyTagOf(act({ kivoId }))?.code)
  expect(codes).toEqual(['41000', undefined, undefined])
})

test('a request that was sent is forgotten, but not one that was begun meanwhile', () => {
  const first = { ...EMPTY_REQUEST, careAct: act(), files: [page] }
  const second = { ...first, careAct: { ...act(), kivoId: 'another' } }
  const forAnother = { ...first, dependentId: 6303 }
  const sent = authorization.actions.sent(first)
  expect(authorization.reducer(first, sent).files).toEqual([])
  // Its form may be open again, and sends the next one for the same person.
  expect(authorization.reducer(forAnother, authorization.actions.sent(forAnother))).toEqual({
    ...EMPTY_REQUEST,
    careAct: act(),
    dependentId: 6303,
  })
  expect(authorization.reducer(second, sent)).toEqual(second)
  expect(authorization.reducer(forAnother, sent)).toEqual(forAnother)
  // Only the first page has gone.
  const completed = { ...first, files: [page, { fileUri: 'file:///second.jpg' }] }
  expect(authorization.reducer(completed, sent)).toEqual(completed)
})

test('after a request has left, only the next for the same person gets another place in the queue', () => {
  const store = configureStore({ reducer: { authorization: authorization.reducer } })
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(useAuthorization, { wrapper })
  const choose = (dependentId: number) =>
    press(() => result.current.update({ careAct: act(), dependentId, files: [page] }))
  choose(6301)
  const first = result.current
  choose(6303)
  const { slot } = result.current
  press(() => first.forgetSent(first.request))
  choose(6303)
  expect(result.current.slot).toBe(slot)
  choose(6301)
  expect(result.current.slot).not.toBe(first.slot)
})
