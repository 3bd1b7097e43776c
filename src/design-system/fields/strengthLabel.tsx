import type { ReactNode } from 'react'
import type { useTextsIn } from '../texts/useT'
import { BaseText } from '../typography/BaseText'
import type { useLazyPasswordUtils } from './passwordRules'

type Level = ReturnType<ReturnType<typeof useLazyPasswordUtils>['getPasswordLevel']>

/** The label of a new password, followed by how strong it is. */
export function strengthLabel(label: ReactNode, level: Level, t: ReturnType<typeof useTextsIn>) {
  if (!level) return label
  return (
    <>
      {label}
      {!!label && ' - '}
      <BaseText color={level.color}>{t(`ondrel:PasswordInput.${level.key}`)}</BaseText>
    </>
  )
}
