import { useHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import type { CareActSource, CareEventDetailsRecord, CareEventKey } from '@/api-sdk/be/records/careEvent'
import { ListHeader, ListItem, Strong, Text } from '@/design-system'
import { stayTag } from '../../formats/statuses'
import { hospitalizationTypeTitle } from '../../formats/details/detailLabels'
import { formatNumericDay } from '../../formats/formats'
import { useDependentsFirstNames } from '../../member/useDependentsFirstNames'
import { useStatusOf } from '../../member/useStayStatus'
import { ContactUsLink } from '../../support/ContactUsLink'
import { useOpen, useT } from '../../typed'
import { UserLimits } from '../coverage/limits/UserLimits'
import { RelatedDocuments } from '../documents/RelatedDocuments'
import { CareEventRefusalComments } from './acts/RefusalComments'
import { CareEventAmountInfo } from './CareEventAmountInfo'
import { CostBreakdown } from './CostBreakdown'

interface Props {
  careEventDetails: CareEventDetailsRecord
  careEventKey: CareEventKey
}

const documentsAmong = (sources: CareActSource[]) =>
  sources
    .filter(({ sourceType }) => sourceType === 'document')
    .map(({ sourceId, uploadedOrRetrievedAt, documentType, documentPolicyScopedNumber }) => ({
      documentId: sourceId,
      uploadedAt: uploadedOrRetrievedAt,
      documentType,
      documentPolicyScopedNumber,
    }))

/** Refusals, shares and limits show only once the care is validated: until then they may still change. */
export function CareEventDetailsSection({ careEventDetails: care, careEventKey }: Props) {
  const t = useT()
  const { hasDependents, dependentFirstNames } = useDependentsFirstNames()
  const firstName = hasDependents ? dependentFirstNames.get(care.insuranceProfileId) : undefined
  const date = formatNumericDay(care.startDate)
  const isValidated = care.status === 'validated'

  return (
    <>
      <Text size="size14">
        {date && firstName ? (
          t.rich('app:careCaseJournal.details.subtitle', { b: <Strong /> }, { date, dependent: firstName })
        ) : (
          <Strong>{firstName ?? date}</Strong>
        )}
      </Text>
      {care.healthPractitionerName ? <Text size="size14">{care.healthPractitionerName}</Text> : null}
      {care.relatedHospitalizationDeclarations.map((stay) => (
        <RelatedStay key={stay.id} {...stay} />
      ))}
      {isValidated ? (
        <>
          <CareEventRefusalComments careActs={care.careActsInfo} />
          <CostBreakdown care={care} careEventKey={careEventKey} />
        </>
      ) : (
        <CareEventAmountInfo care={care} />
      )}
      <RelatedDocuments relatedDocuments={documentsAmong(care.careActsSources)} />
      {isValidated && care.impactedLimits.length > 0 && (
        <>
          <ListHeader
            title={t(
              `app:careCaseJournal.impactedLimit.impactedLimits${firstName ? '_withBeneficiaryName' : ''}`,
              { count: care.impactedLimits.length, beneficiaryName: firstName },
            )}
          />
          <UserLimits limits={care.impactedLimits} />
        </>
      )}
      <ContactUsLink
        title={t('app:contactUs.questionAboutYourReimbursement')}
        careContext={{ care_event_key: careEventKey, dependent_id: care.insuranceProfileId }}
      />
    </>
  )
}

type RelatedStayProps = CareEventDetailsRecord['relatedHospitalizationDeclarations'][number]

function RelatedStay({ id, type, status }: RelatedStayProps) {
  const t = useT()
  const open = useOpen()
  // The care doesn't tell its day.
  const { data: stays } = useHospitalizationDeclarationsQuery()
  const shown = useStatusOf(stays?.find((one) => one.id === id)) ?? status
  return (
    <ListItem
      title={t('app:journal.relatedHospitalization')}
      subtitle={hospitalizationTypeTitle(type, t)}
      optionProps={{ type: 'colored_tag', ...stayTag(shown, t) }}
      onPress={open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: id })}
    />
  )
}
