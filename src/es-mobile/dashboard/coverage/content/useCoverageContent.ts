import { useCoverageContentQuery } from '@/api-sdk/es/coverage'
import { useLanguage } from '@/foundation/texts'
import { toContent } from './content'

/** What "kivo_tirvela" covers, in the app's language. */
export const useCoverageContent = () => useCoverageContentQuery(useLanguage(), { select: toContent })
