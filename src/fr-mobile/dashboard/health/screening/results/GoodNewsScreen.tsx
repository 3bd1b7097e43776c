/*
 * Lists the categories that went well, chosen by the score and described from the medical profile.
 * Their number sets the tone of the subtitle, and the page keeps its layout even when there are
 * none.
 */
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT } from '../../../../typed'
import { useScreening } from '../context'
import { getAppreciations, getGoodNewsCategories } from '../survey/results'
import { AppreciationItems } from './AppreciationItems'
import { ResultPage } from './ResultPage'

/** The categories in which the member does well. */
export default function GoodNewsScreen() {
  const t = useT()
  const { results } = useScreening()
  if (!results) return <PendingPage queries={[]} mayBeGone />

  const categories = getGoodNewsCategories(results.score)
  // Four or more are `good`, two or three `average`, and one or none `notSoGood`.
  const praise = categories.length > 3 ? 'good' : categories.length > 1 ? 'average' : 'notSoGood'
  return (
    <ResultPage
      title={t('app:lifestyleScreeningGoodNewsScreen.title')}
      subtitle={t(`app:lifestyleScreeningGoodNewsScreen.subtitle.${praise}`)}
      tumbit="thumbUp"
      cta={t('app:lifestyleScreeningGoodNewsScreen.cta')}
    >
      <AppreciationItems appreciations={getAppreciations(categories, results.medicalProfile)} />
    </ResultPage>
  )
}
