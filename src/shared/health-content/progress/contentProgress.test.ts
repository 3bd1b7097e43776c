/*
 * Checks how played fractions are kept for each member, where a film goes on from, and how older
 * records are moved. The tests render a hook, send reports through its updater or straight into
 * `storage`, and then read the outcome from a hook again. They share one storage and expect exact
 * maps, so member 1 must have nothing stored when a test begins.
 */
import { act, renderHook } from '@testing-library/react-native'
import { storage } from '@/foundation/storage'
import { isKeptAtSignOut } from '@/shared/common-mobile/session/keptAtSignOut'
import {
  useDatoContentItemProgress,
  useDatoContentProgressState,
  useStartPctForDatoContent,
  type ContentItem,
} from './contentProgress'
import { createNewProgressState, migrateOldDatoContentStorage } from './storedProgress'

/**
 * The clock stands still, so that `firstCompletedAt` can be compared exactly.
 */
const NOW = 1_700_000_000_000
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(NOW))
afterEach(() => jest.restoreAllMocks())

const VIDEO = 'StandaloneVideoRecord'
/**
 * It has no `firstCompletedAt`, and `toEqual` takes a missing field for an undefined one, so it
 * also matches what is stored for an unfinished film.
 */
const video = (contentId: string, progressPct: number) => ({ contentId, contentType: VIDEO, progressPct })
const lesson = (contentId: string, progressPct: number) => ({
  contentId,
  contentType: 'PreventionArticleRecord',
  progressPct,
})
const progressOf = (userId: number | null) =>
  renderHook(() => useDatoContentProgressState(userId)).result.current[0]

// The limit itself counts as completed. Fractions outside 0 to 1 are kept as they came, without
// being cut to the range.
test.each([
  [0.949, undefined],
  [0.95, NOW],
  [1.2, NOW],
  [-0.1, undefined],
])('%d played: completed at %s', (progressPct, firstCompletedAt) => {
  expect(createNewProgressState(undefined, video('x', progressPct))).toEqual({
    [`${VIDEO}/x`]: { ...video('x', progressPct), firstCompletedAt },
  })
})

test('each member has their own, reports between two drawings add up, and a first end is never forgotten', () => {
  const { result } = renderHook(() => useDatoContentProgressState(1))
  const [, update] = result.current
  // Nothing is drawn between these three. If an update built on the drawn map instead of the
  // stored one, `y` and the first end of `x` would be lost.
  act(() => {
    update(video('x', 0.96))
    update(video('y', 0.5))
    update(video('x', 0.2))
  })
  // Without a member the report is dropped, so `z` must turn up nowhere.
  renderHook(() => useDatoContentProgressState(null)).result.current[1](video('z', 1))
  expect(result.current[0]).toEqual({
    [`${VIDEO}/x`]: { ...video('x', 0.2), firstCompletedAt: NOW },
    [`${VIDEO}/y`]: video('y', 0.5),
  })
  expect([progressOf(2), progressOf(null)]).toEqual([undefined, undefined])
  expect(storage.keys().filter((key) => !isKeptAtSignOut(key))).toEqual([])
})

// 0.756 is cut to 0.75 and goes back to 0.74. 0.004 would give -0.01 and is held at 0.
test.each([
  [0.5, 0.49],
  [0.756, 0.74],
  [0.004, 0],
  [0.95, undefined],
  [undefined, undefined],
])('%s played goes on from %s', (played, start) => {
  if (played !== undefined)
    renderHook(() => useDatoContentProgressState(1)).result.current[1](video('x', played))
  const item: ContentItem = { __typename: VIDEO, id: 'x' }
  expect(renderHook(() => useStartPctForDatoContent(1, item)).result.current).toBe(start)
})

test('an article stands where its last begun lesson does', () => {
  const lessons = ['L1', 'L2', 'L3'].map((id) => ({ id }))
  const blocks = [{ __typename: 'PreventionArticleVideoLessonListRecord', id: 'list', lessons }]
  const article = { __typename: 'PreventionArticleRecord', id: 'A', content: { blocks } } as ContentItem
  const { result } = renderHook(() => useDatoContentItemProgress(1, article))
  expect(result.current).toBeUndefined()
  const [, update] = renderHook(() => useDatoContentProgressState(1)).result.current
  act(() => {
    // The later lesson is reported first: the order in the article decides, not that of the
    // reports.
    update(lesson('L3', 0.3))
    update(lesson('L1', 0.1))
  })
  expect(result.current?.contentId).toBe('L3')
})

test("what older versions kept moves to the member; what can't be read stays", () => {
  const old = (id: string) => `SPACE/CONTENT_PROGRESS/${id}`
  const oldMap = 'DATO/CONTENT_PROGRESS/1'
  storage.setObject(oldMap, {
    [`${VIDEO}/earlier`]: video('earlier', 0.6),
    [`${VIDEO}/seen`]: video('seen', 0.1),
  })
  const { result } = renderHook(() => useDatoContentProgressState(1))
  act(() => {
    // This is newer than the 0.1 in the old map, and must win when the two are merged.
    result.current[1](video('seen', 0.4))
    // `parseFloat` reads ' 0.97s' as 0.97. An id with a slash and a text without a number are
    // passed over.
    for (const [id, text] of Object.entries({ abc: '0.3', def: ' 0.97s', 'a/b': '0.5', ghi: 'half' }))
      storage.setString(old(id), text)
    // As long as nobody is signed in, all four old keys must stay.
    migrateOldDatoContentStorage(null)
  })
  expect(storage.keys(old(''))).toHaveLength(4)
  act(() => migrateOldDatoContentStorage(1))
  expect(Object.values(result.current[0] ?? {})).toEqual([
    video('earlier', 0.6),
    video('seen', 0.4),
    video('abc', 0.3),
    { ...video('def', 0.97), firstCompletedAt: NOW },
  ])
  expect(storage.getString(oldMap)).toBeNull()
  expect(storage.keys(old('')).sort()).toEqual([old('a/b'), old('ghi')])
})
