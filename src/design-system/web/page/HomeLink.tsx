import { useLanguage } from '@/foundation/texts'
import { PressArea } from '../../press/PressArea'
import { colors } from '../../tokens/colors'
import { LogoHorizontal } from '../logos/logos'
import { pageTexts } from './texts'

/** The logo at the head of a page. */
export const HomeLink = ({ href = '/' }: { href?: string }) => (
  <PressArea
    {...{ href }}
    role="link"
    aria-label={pageTexts[useLanguage()].backToHome}
    sx={{ minHeight: 44, justifyContent: 'center', marginLeft: -9 }} // the drawing has a margin of its own
  >
    <LogoHorizontal width={115} height={24} color={colors.action} />
  </PressArea>
)
