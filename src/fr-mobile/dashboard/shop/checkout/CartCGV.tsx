import { A, Box } from '@/design-system'
import { links } from '@/platform/links'
import { setting } from '@/platform/settings'
import { useT } from '../../../typed'

const terms = setting('SHOP_TERMS_URL')

/** The terms of sale, of every store that sells through the app. */
export function CartCGV() {
  const t = useT()
  if (!terms) return null
  return (
    <Box sx={{ alignItems: 'center' }}>
      <A size="size14" onPress={() => void links.openInBrowser(terms)}>
        {t('shop:shopCartScreen.cgv')}
      </A>
    </Box>
  )
}
