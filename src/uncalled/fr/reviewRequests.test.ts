/*
 * Tests the choice of review requests twice: through the hook, with specialities and a
 * professional from the local server, and directly on findReviewRequests with a small professional
 * made by hand.
 */
import { waitFor } from '@testing-library/react-native'
import { SPECIALITIES } from '@local-server/fr/professionals/specialities'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useExecutantSpecialitiesQuery, useHealthProfessionalQuery } from '@/api-sdk/fr/healthProfessionals'
import { findReviewRequests, useHealthProfessionalReviewRequest } from './reviewRequests'

const server = withLocalServer()
// Also puts back the property replaced on SPECIALITIES, which the other tests share.
afterEach(() => jest.restoreAllMocks())

test.each([
  [true, 'Généraliste'],
  [false, undefined],
])('a care can be reviewed if its speciality takes reviews: %s', async (reviewEnabled, label) => {
  const useReview = () => {
    const specialities = useExecutantSpecialitiesQuery()
    const healthProfessional = useHealthProfessionalQuery(6001).data
    const review = useHealthProfessionalReviewRequest({ healthProfessional, careEventId: 9001 })
    // The review is undefined while the queries load as well, so isLoaded must be true before its
    // absence means anything.
    return { isLoaded: Boolean(specialities.data && healthProfessional), review }
  }
  // Done before rendering, because the queries start with the first render.
  jest.replaceProperty(SPECIALITIES.generalist, 'reviewEnabled', reviewEnabled)
  const { result } = renderApiHook(server, useReview, { as: 101 })
  await waitFor(() => expect(result.current.isLoaded).toBe(true))
  expect(result.current.review?.speciality.shortLabel).toBe(label)
})

// Member 101 has a request of their own, 2. Member 102 has none, so the first request decides: it
// belongs to 103, who also has 3. In the third row the place wins over the care, and lyon has no
// requests.
test.each([
  [{ placeOfPracticeId: 'island' }, 101, [2]],
  [{ placeOfPracticeId: 'island' }, 102, [1, 3]],
  [{ placeOfPracticeId: 'lyon', careEventId: 3 }, 101, undefined],
  [{ careEventId: 3 }, 101, [3]],
  [{}, 101, undefined],
])('for %j, member %i may review the cares %j', (subject, userId, cares) => {
  const request = (careEventId: number, careReceiverUserId: number) => ({ careEventId, careReceiverUserId })
  const reviewRequests = [request(1, 103), request(2, 101), request(3, 103)]
  const healthProfessional = {
    id: 1,
    name: 'CLAIRE DUMONT',
    placeOfPractices: [{ id: 'lyon' }, { id: 'island', reviewRequests }],
  }
  const found = findReviewRequests({ healthProfessional, ...subject }, userId)
  expect(found?.reviewRequests.map(({ careEventId }) => careEventId)).toEqual(cares)
})
