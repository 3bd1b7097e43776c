import { useCallback, useDeferredValue, useState, type ComponentProps } from 'react'
import { Keyboard } from 'react-native'
import { VStack } from '@/design-system'
import { SearchInput } from '@/shared/common-mobile/search/SearchInput'
import { useBackEndsSearch } from '@/shared/common-mobile/search/useBackEndsSearch'
import { useT } from '../../../typed'
import { HelpSearchContent } from './HelpSearchContent'
import { useHelpSearch } from './useHelpSearch'

type Props = Omit<
  ComponentProps<typeof HelpSearchContent>,
  'view' | 'answer' | 'isSearching' | 'retry' | 'onChooseFrequentSearch'
>

/** All that the help center's first page shows below its title. */
export function HelpSearch(offered: Props) {
  const t = useT()
  const { text, ask, isSearching, answer, retry } = useHelpSearch()
  // Whoever enters the box is first offered what others look for, even over results.
  const [isOffering, setIsOffering] = useState(false)
  const hasOffer = isOffering && offered.frequentSearches.length > 0
  const view = hasOffer ? 'frequentSearches' : text ? 'results' : 'sections'

  function change(next: string) {
    ask(next)
    setIsOffering(!next)
  }

  function cancel() {
    ask('')
    setIsOffering(false)
    Keyboard.dismiss()
  }
  useBackEndsSearch(view !== 'sections', cancel)

  const choose = useCallback(
    (frequentSearch: string) => {
      ask(frequentSearch)
      setIsOffering(false)
      Keyboard.dismiss()
    },
    [ask],
  )

  return (
    <VStack gap="$px16">
      <SearchInput
        placeholder={t('app:customSearchBox.v2.placeholder')}
        value={text}
        progress={isSearching}
        alwaysShowCancel={isOffering}
        onChangeText={change}
        onFocus={() => setIsOffering(true)}
        onPressCancel={cancel}
      />
      <HelpSearchContent
        {...offered}
        // The box shows a key at once. What stands below it may take longer.
        view={useDeferredValue(view)}
        isSearching={useDeferredValue(isSearching)}
        answer={answer}
        retry={retry}
        onChooseFrequentSearch={choose}
      />
    </VStack>
  )
}
