// Employees ask for courses under their learning benefit, and administrators decide on their web pages.
import { convertObjectKeysToSnakeCase, query, url, type Id } from '../../core'
import { refreshingWrite } from './refreshingWrite'

export const LEARNING_COURSE_REQUESTS_QUERY_KEY = 'learningCourseRequestsQuery'
export const LEARNING_COURSE_REQUEST_DETAILS_QUERY_KEY = 'learningCourseRequestDetailsQuery'

interface CourseRequest {
  companyId: Id | null | undefined
  courseRequestId: Id | null | undefined
}

export const useGetCompanyLearningCourseRequestsQuery = query(
  ({ companyId }: Pick<CourseRequest, 'companyId'>) => ({
    key: [LEARNING_COURSE_REQUESTS_QUERY_KEY, companyId],
    get: url<unknown[]>`/companies/${companyId}/healthy_benefits/learning_course_requests`,
    shape: ['unknown'],
    saved: false,
  }),
)

export const useGetLearningCourseRequestDetailsQuery = query(
  ({ companyId, courseRequestId }: CourseRequest) => ({
    key: [LEARNING_COURSE_REQUEST_DETAILS_QUERY_KEY, companyId, courseRequestId],
    get: url`/companies/${companyId}/healthy_benefits/learning_course_requests/${courseRequestId}/details`,
  }),
)

const decision = (step: 'approve' | 'reject') =>
  refreshingWrite(
    'unknown',
    // Whatever else a decision holds, such as its reason, is sent with it.
    ({ companyId, courseRequestId, ...rest }: CourseRequest & Record<string, unknown>, { rawApi }) =>
      rawApi.post(
        url`/companies/${companyId}/healthy_benefits/learning_course_requests/${courseRequestId}/${step}`,
        convertObjectKeysToSnakeCase(rest),
      ),
    ({ companyId, courseRequestId }) => [
      [LEARNING_COURSE_REQUESTS_QUERY_KEY],
      useGetLearningCourseRequestDetailsQuery.getKey({ companyId, courseRequestId }),
    ],
  )
export const useApproveLearningCourseRequestMutation = decision('approve')
export const useRejectLearningCourseRequestMutation = decision('reject')
