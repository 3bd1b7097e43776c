import { formatDate, readToday } from '@/foundation/dates'
import { forCurrentUser, orElse, orFalse, query, url, type Id, type Shape } from '../core/endpoints'
import { QueryKeyTag } from './keys'

// `Rich` is what holds a rich text: markup as it arrives, blocks once the app has read it.

export interface CoverageSituationLimits<Rich = string> {
  /** In percent. */
  reimbursement: number
  /** In euros for each `limitUnit`. Below 0 there is none. */
  limit: number
  limitUnit: string
  limitInfo?: Rich | null
  /** Says with which other care the limit is shared. */
  sharedInfo?: Rich | null
  prescriptionRequired: boolean
}

export interface CoverageSituation<Rich = string> {
  title: string
  description?: Rich | null
  limits?: CoverageSituationLimits<Rich> | null
  reimbursementProcedure?: Rich | null
  /** The id of a block that the app draws itself. */
  customBlock?: string | null
}

interface Subject {
  id: string
  title: string
  emoji: string
  /** Further words under which it is found. */
  search: string
}

export interface CoverageContentTopic<Rich = string> extends Subject {
  situations: CoverageSituation<Rich>[]
}

export interface CoverageContentCategory<Rich = string> extends Subject {
  subtitle: string
  popular: boolean
  /** It stands for its first topic. */
  standalone: boolean
  topicIds: string[]
  description?: Rich | null
}

export interface CoverageContent {
  categories: CoverageContentCategory[]
  topics: CoverageContentTopic[]
}

const anyText = orElse('string', '')
const subjectShape = { id: 'string', title: 'string', emoji: anyText, search: anyText } as const

const situationShape: Shape<CoverageSituation> = {
  title: anyText,
  'description?': 'string',
  'limits?': {
    reimbursement: 'number',
    limit: 'number',
    limitUnit: anyText,
    'limitInfo?': 'string',
    'sharedInfo?': 'string',
    prescriptionRequired: orFalse,
  },
  'reimbursementProcedure?': 'string',
  'customBlock?': 'string',
}

const TWELVE_HOURS = 43_200_000
const startedAt = Date.now()

export const useCoverageContentQuery = forCurrentUser(
  query((userId: Id, language: string) => ({
    key: [QueryKeyTag.ProfileApi, 'useCoverageContentQuery', { userId, language }],
    get: url<CoverageContent>`/users/${userId}/coverage_content?lang=${language}`,
    shape: {
      categories: [
        {
          ...subjectShape,
          subtitle: anyText,
          popular: orFalse,
          standalone: orFalse,
          topicIds: orElse(['string'], []),
          'description?': 'string',
        },
      ],
      topics: [{ ...subjectShape, situations: orElse([situationShape], []) }],
    },
    own: {
      // A new product or add-on begins with a day, on which the old one's limits would cost the member money.
      staleTime: ({ state }) =>
        formatDate(state.dataUpdatedAt, 'yyyy-mm-dd') === readToday() ? TWELVE_HOURS : 0,
      // What an earlier run has saved shows at once, and is asked for again however young it is.
      refetchOnMount: ({ state }) => (state.dataUpdatedAt < startedAt ? 'always' : true),
    },
  })),
)
