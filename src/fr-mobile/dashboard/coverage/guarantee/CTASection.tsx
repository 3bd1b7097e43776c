import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Box, ListHeader, ListItem, type IconProps, type ListItemProps } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useOpen, useT, type Open } from '../../../typed'

interface ButtonProps
  extends Pick<ListItemProps, 'onPress' | 'subtitle' | 'hideCaret'>, Pick<IconProps, 'visual' | 'variant'> {
  label: string
}

export function HealthGuaranteeActionButton({ visual, variant = 'action', label, ...row }: ButtonProps) {
  return (
    <ListItem
      {...row}
      variant="action"
      title={label}
      decorProps={{ type: 'icon', visual, variant, size: 'size32' }}
    />
  )
}

function helpEntries(open: Open, healthGuarantee: HealthGuaranteeV2) {
  const page = (modal: string) => open('TemplatedTextModal', { modal })
  const article = (slug: string) => open('HelpArticleV2', { slug })
  const rows = [
    ['brss', 'brss', page('brssHelp')],
    ['optam', 'optam', page('casHelp')],
    ['health', 'health', page('health100pcHelp')],
    ['invoice_infos', 'invoiceInfo', page('invoiceInfosHelp')],
    ['reimbursement', 'reimbursement', open('ReimbursementExplanationModal', { healthGuarantee })],
    ['support_needed', 'supportNeeded', article('jai-besoin-dune-prise-en-charge')],
    [
      'scheduled_hospitalization',
      'scheduledHospitalization',
      article('jai-une-hospitalisation-programmee-et-je-souhaite-avoir-une-chambre-privee'),
    ],
    ['maternity_support', 'maternitySupport', article('est-ce-qukivo-couvre-le-sejour-en-maternite')],
    ['parcours_de_soins', 'parcoursDeSoins', article('le-parcours-de-soins-mode-demploi')],
  ] as const
  return (healthGuarantee.cta ?? []).flatMap(({ shortCode }) => rows.filter(([code]) => code === shortCode))
}

/** The help that the server attaches to a guarantee. */
export function CTASection({ healthGuarantee }: { healthGuarantee: HealthGuaranteeV2 }) {
  const t = useT()
  const open = useOpen()
  const { trackEvent } = useTracking()
  if (!healthGuarantee.cta?.length) return null
  return (
    <Box>
      <ListHeader title={t('coverageTable:helpSection.title')} />
      {helpEntries(open, healthGuarantee).map(([code, text, go]) => (
        <HealthGuaranteeActionButton
          key={code}
          visual="Document"
          label={t(`coverageTable:cta.${text}.title`)}
          onPress={() => {
            trackEvent({
              name: 'button_clicked',
              properties: { name: `${code}_help_page`, content: healthGuarantee.title },
            })
            go()
          }}
        />
      ))}
    </Box>
  )
}
