import type { ReactNode } from 'react'
import { ANext, Heading, Highlight, ListNext, ParagraphNext, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../typed'
import { FLAT_RATE_CHARGE } from '../flatRateCharge'

function Page({ title, children }: { title: string; children: ReactNode }) {
  return (
    <VStack gap="$px12">
      <Heading variant="md" aria-level={1} marginBottom={0}>
        {title}
      </Heading>
      {children}
    </VStack>
  )
}

export function FranchiseHelp() {
  const t = useT()
  return (
    <Page title={t('coverageTable:coverageHelpModals.franchiseHelp.header')}>
      <ParagraphNext>
        {t.rich('coverageTable:coverageHelpModals.franchiseHelp.body.paragraph.first')}
      </ParagraphNext>
      <ParagraphNext>
        {t('coverageTable:coverageHelpModals.franchiseHelp.body.paragraph.second', {
          amount: formatCentsAmountWithCurrency(FLAT_RATE_CHARGE),
        })}
      </ParagraphNext>
    </Page>
  )
}

export function BrssHelp() {
  const t = useT()
  return (
    <Page title={t('coverageTable:coverageHelpModals.brssHelp.header.first')}>
      <ParagraphNext>{t('coverageTable:coverageHelpModals.brssHelp.body.paragraph.first')}</ParagraphNext>
      <Heading variant="md" marginBottom={0} sx={{ marginTop: '$px12' }}>
        {t('coverageTable:coverageHelpModals.brssHelp.header.second')}
      </Heading>
      <ParagraphNext>
        {t.rich('coverageTable:coverageHelpModals.brssHelp.body.paragraph.second')}
      </ParagraphNext>
      <ParagraphNext>
        {t.rich('coverageTable:coverageHelpModals.brssHelp.body.paragraph.third')}
      </ParagraphNext>
    </Page>
  )
}

export function Health100pcHelp() {
  const t = useT()
  return (
    <Page title={t('coverageTable:coverageHelpModals.health100pcHelp.header')}>
      <ParagraphNext>
        {t('coverageTable:coverageHelpModals.health100pcHelp.body.paragraph.first')}
      </ParagraphNext>
      <ParagraphNext>
        {t.rich('coverageTable:coverageHelpModals.health100pcHelp.body.paragraph.second')}
      </ParagraphNext>
    </Page>
  )
}

export function InvoiceInfosHelp() {
  const t = useT()
  return (
    <Page title={t('coverageTable:coverageHelpModals.invoiceInfosHelp.header')}>
      <ListNext>
        {(['first', 'second', 'third', 'fourth', 'fifth', 'sixth'] as const).map((rank) => (
          <ListNext.Item key={rank}>
            {t(`coverageTable:coverageHelpModals.invoiceInfosHelp.body.list.${rank}`)}
          </ListNext.Item>
        ))}
      </ListNext>
    </Page>
  )
}

const FUNDS = {
  ameli: <ANext href="https://www.ameli.fr" sx={{ textDecorationLine: 'underline' }} />,
  ram: <ANext href="https://www.secu-independants.fr" sx={{ textDecorationLine: 'underline' }} />,
}

export function HealthcareJourneyHelp() {
  const t = useT()
  return (
    <Page title={t('coverageTable:coverageHelpModals.healthcareJourneyHelp.header')}>
      <ParagraphNext>{t('coverageTable:coverageHelpModals.healthcareJourneyHelp.intro')}</ParagraphNext>
      <ListNext>
        <ListNext.Item>
          {t.rich('coverageTable:coverageHelpModals.healthcareJourneyHelp.declare', FUNDS)}
        </ListNext.Item>
        <ListNext.Item>{t('coverageTable:coverageHelpModals.healthcareJourneyHelp.referral')}</ListNext.Item>
      </ListNext>
      <ParagraphNext>{t('coverageTable:coverageHelpModals.healthcareJourneyHelp.otherwise')}</ParagraphNext>
    </Page>
  )
}

export function ResponsibleContractHelp() {
  const t = useT()
  return (
    <Page title={t('coverageTable:coverageHelpModals.responsibleContractHelp.header')}>
      <ParagraphNext>
        {t.rich('coverageTable:coverageHelpModals.responsibleContractHelp.taxation')}
      </ParagraphNext>
      <ParagraphNext>
        {t.rich('coverageTable:coverageHelpModals.responsibleContractHelp.limits')}
      </ParagraphNext>
    </Page>
  )
}

export function CasHelp({ isBlue = false }: { isBlue?: boolean }) {
  const t = useT()
  const highlight = <Highlight sx={isBlue ? { backgroundColor: 'blue100' } : undefined} />
  return (
    <Page title={t('coverageTable:coverageHelpModals.casHelp.header')}>
      <ParagraphNext>{t('coverageTable:coverageHelpModals.casHelp.what')}</ParagraphNext>
      <ParagraphNext>{t.rich('coverageTable:coverageHelpModals.casHelp.why', { highlight })}</ParagraphNext>
      <ParagraphNext>{t.rich('coverageTable:coverageHelpModals.casHelp.check', FUNDS)}</ParagraphNext>
    </Page>
  )
}

export const CasHelpBlue = () => <CasHelp isBlue />
