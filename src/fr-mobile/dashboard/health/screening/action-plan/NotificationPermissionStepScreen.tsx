import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Emoji } from '@/design-system'
import { getMedicalAdminName, getMedicalAdminSpecialty } from '@/shared/clinic/team/names'
import { Portrait } from '@/shared/clinic/team/Portrait'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { FakeNotification } from '../../../../notifications/permission/FakeNotification'
import { NotificationPermissionScreen } from '../../../../notifications/permission/NotificationPermissionScreen'
import { useT } from '../../../../typed'
import { GeneralNotificationPermission } from '../../welcome/GeneralNotificationPermission'
import { useScreening } from '../context'
import { useHealthProfessional } from '../survey/professionals'
import type { ScoredCategoryId } from '../survey/types'
import { useGoOn } from '../useGoOn'

/** The last step: whoever waits for a professional's message wants to hear of it. */
export default function NotificationPermissionStepScreen() {
  const goOn = useGoOn()
  const { selectedProfessional } = useScreening()
  const { professional } = useHealthProfessional(selectedProfessional?.medicalAdminId)
  if (!professional || !selectedProfessional) return <GeneralNotificationPermission onContinue={goOn} />
  return (
    <WithProfessional
      professional={professional}
      category={selectedProfessional.category}
      onContinue={goOn}
    />
  )
}

interface Props {
  professional: MedicalAdmin
  category: ScoredCategoryId
  onContinue(): void
}

function WithProfessional({ professional, category, onContinue }: Props) {
  const t = useT()
  const clinicT = useClinicT()
  const healthProfessionalFullName = getMedicalAdminName(professional, clinicT)
  return (
    <NotificationPermissionScreen
      topNotification={
        <FakeNotification
          size="small"
          icon={<Emoji visual="👁" size="size40" />}
          content={t('app:notificationPermissionScreen.withHP.topNotification')}
        />
      }
      mainNotification={
        <FakeNotification
          size="large"
          icon={<Portrait medicalAdmin={professional} size="size40" />}
          content={t('app:notificationPermissionScreen.withHP.mainNotification', {
            healthProfessionalFullName,
          })}
        />
      }
      bottomNotification={
        <FakeNotification
          size="medium"
          icon={<Emoji visual="💉" size="size40" />}
          content={t('app:notificationPermissionScreen.withHP.bottomNotification')}
        />
      }
      titleText={t('app:notificationPermissionScreen.withHP.title', {
        healthProfessionalFirstName: professional.firstName,
        myHealthCategory: t(`app:notificationPermissionScreen.withHP.healthCategories.${category}`),
      })}
      bodyText={t('app:notificationPermissionScreen.withHP.body', {
        healthProfessionalFullName,
        specialty: getMedicalAdminSpecialty(professional, clinicT).toLocaleLowerCase(),
      })}
      ctaText={t('app:notificationPermissionScreen.withHP.cta')}
      onContinue={onContinue}
    />
  )
}
