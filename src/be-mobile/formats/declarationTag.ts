import type { BeT } from '../typed'

export function getHospitalizationDeclarationStatusColor(status: string) {
  if (status === 'covered') return 'positive'
  if (status === 'partially_covered') return 'warning'
  return status === 'more_information_required' || status === 'not_covered' ? 'negative' : 'action'
}

/** The props of a `Tag` for a declared stay. An unknown status only says that it is declared. */
export const declarationTag = (status: string, t: BeT) =>
  ({
    color: getHospitalizationDeclarationStatusColor(status),
    children:
      t.fromServer(`app:journal.hospitalizationDeclaration.status_${status}`) ??
      t('app:journal.hospitalizationDeclaration.status'),
  }) as const
