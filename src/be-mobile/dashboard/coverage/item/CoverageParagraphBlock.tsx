import { CommonActions, useNavigation } from '@react-navigation/native'
import { RichBlocks } from '@/shared/common-mobile/rich-text/RichBlocks'
import { pressOfAddress, type PressOf } from '@/shared/common-mobile/rich-text/RichRun'
import type { BlockOf } from '../catalogue/coverageItem'
import { linkedScreen, readCoverageMarkup } from '../catalogue/markup'
import { Section } from './Section'

export function CoverageParagraphBlock({ block }: { block: BlockOf<'paragraph'> }) {
  const navigation = useNavigation()
  const pressOf: PressOf = (url) => {
    const screen = linkedScreen(url)
    if (!screen) return pressOfAddress(url)
    return () => navigation.dispatch(CommonActions.navigate(screen.name, screen.params))
  }
  return (
    <Section title={block.title}>
      <RichBlocks nodes={readCoverageMarkup(block.content)} color="grey700" pressOf={pressOf} />
    </Section>
  )
}
