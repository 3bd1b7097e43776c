// Speaks the instructions of the eye test, which a member hears from three metres away. It takes espeak-ng and lame.
// After a change of words, run:
//   node scripts/speak-instructions.mjs
import { spawnSync } from 'node:child_process'

const instructions = {
  dont_move: 'Ne bougez plus.',
  you_moved: 'Vous avez bougé. Reprenez votre place.',
  walk_back: 'Reculez doucement.',
  walk_back_heel_to_toe: 'Reculez en collant, à chaque pas, la pointe du pied au talon. Comptez vos pas.',
  walk_back_manual: 'Mesurez trois mètres, et reculez jusque-là.',
  manual_keyword_detection: 'Quand vous y êtes, dites : prêt.',
  starting_test: 'Le test va commencer.',
  cover_left: 'Cachez votre œil gauche.',
  cover_right: 'Cachez votre œil droit.',
  say_direction: 'Dites à voix haute de quel côté pointe la lettre E.',
  read_letters: 'Lisez les lettres à voix haute.',
  finished_test: 'Le test est terminé. Revenez vers votre téléphone.',
  technical_problem: 'Un problème technique a arrêté le test. Revenez vers votre téléphone.',
}

function run(command, args, input) {
  const { status, stdout, stderr, error } = spawnSync(command, args, { input })
  if (status !== 0) throw error ?? new Error(`${command}: ${stderr}`)
  return stdout
}

for (const [name, words] of Object.entries(instructions)) {
  const speech = run('espeak-ng', ['-v', 'fr', '-s', '125', '-a', '180', '--stdout', words])
  run('lame', ['--quiet', '-m', 'm', '-b', '32', '-', `assets/eye-test/${name}.mp3`], speech)
}
