import { useT } from '../../typed'

/** The bar's title in every step. It names the option that is being added, if one is. */
export function useFlowTitle(addedOption?: number) {
  const t = useT()
  return addedOption
    ? t('app:subscribeOptionIntroduction.introduction.navigateOverrideTitle', {
        selectedOptionNumber: addedOption,
      })
    : t('app:subscribeOptionNavigator.title')
}
