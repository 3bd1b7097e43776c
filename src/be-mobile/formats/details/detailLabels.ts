/*
 * Names care acts and kinds of stay by the server's code, or as "other" when no text exists.
 */
import type { BeT } from '../../typed'

export const careActTitle = (careActType: string, t: BeT) =>
  t.fromServer(`beShared:careActTypes.${careActType}`) ?? t('beShared:careActTypes.other')

export const hospitalizationTypeTitle = (type: string, t: BeT) =>
  t.fromServer(`app:hospitalizationType.${type}`) ?? t('app:hospitalizationType.other')
