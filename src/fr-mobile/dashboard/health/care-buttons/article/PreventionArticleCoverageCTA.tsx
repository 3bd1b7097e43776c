import { useEffect } from 'react'
import { ALTERNATIVE_MEDICINE_COVERAGE_PART } from '@/api-sdk/fr/enums/guarantees'
import { Box, Text, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { TemplatedText } from '../../../../policy/markup/TemplatedText'
import { useT } from '../../../../typed'
import { COVERAGE_CATEGORY_NAMES } from '../../../coverage/categories/categories'
import { RemainingUsageForHealthGuarantee } from '../../../coverage/usage/RemainingUsageForHealthGuarantee'
import { CoverageButton, useCover } from '../CoverButtons'
import { useTrackArticleButton, type ArticleOfButtons } from './useTrackArticleButton'

interface Props {
  /** The article's, as the editors have typed it. */
  coverageCategory: string
  preventionArticle: ArticleOfButtons
}

export const isCoverageCategoryValid = (category: string) => COVERAGE_CATEGORY_NAMES.includes(category)

/** What the member's plan pays for in the article's category. */
export function PreventionArticleCoverageCTA({ coverageCategory, preventionArticle }: Props) {
  const track = useTrackArticleButton(preventionArticle)
  const isValid = isCoverageCategoryValid(coverageCategory)
  useEffect(() => {
    if (!isValid) Logger.error(`CoverageCategory ${coverageCategory} is not valid`)
  }, [isValid, coverageCategory])
  if (!isValid) return null

  return (
    <Box>
      <CoverageButton
        name={coverageCategory}
        texts="app:preventionArticleScreen"
        onPress={() => track('coverage_redirection_from_prevention_article', coverageCategory)}
      />
      {coverageCategory === ALTERNATIVE_MEDICINE_COVERAGE_PART && <AlternativeMedicine />}
    </Box>
  )
}

/** How much a session gets, and how many are left. */
function AlternativeMedicine() {
  const t = useT()
  const [first] = useCover().alternativeMedicineGuarantees
  if (!first) return null
  const amount = first.subGuarantees[0]?.reimbursementInfo[0]?.templatedClaim
  return (
    <VStack gap="$px8" sx={{ marginTop: '$px16' }}>
      {amount ? (
        <Text size="size16" color="grey800">
          {t.rich(
            'app:preventionArticleScreen.alternativeMedicineCTA.subtitle',
            { amountDescription: <TemplatedText text={amount} inline /> },
            { practice: first.title },
          )}
        </Text>
      ) : null}
      <RemainingUsageForHealthGuarantee shortCodes={['ALTERNATIVE_MEDICINE']} displayHeaderTitle={false} />
    </VStack>
  )
}
