// The days' arithmetic, which needs no phone.
package expo.modules.steprecorder

import java.time.LocalDate
import java.time.LocalDateTime
import java.time.ZoneId

/** The system forgets steps after ten days. The first and the last of these may be half gone. */
private const val REMEMBERED_DAYS = 8L
/** The last steps of a day are recorded a little late, and a day that is kept is never read again. */
private const val LATEST_RECORD_HOURS = 3L

/** In milliseconds, without its last moment. */
data class Span(val from: Long, val to: Long)

private fun startOf(day: LocalDate, zone: ZoneId) = day.atStartOfDay(zone).toInstant().toEpochMilli()

fun spanOf(day: LocalDate, zone: ZoneId) = Span(startOf(day, zone), startOf(day.plusDays(1), zone))

/** The finished days that the system still remembers and that nobody has kept yet. */
fun daysToKeep(since: LocalDate, kept: Set<LocalDate>, now: LocalDateTime): List<LocalDate> {
  val unfinished = now.minusHours(LATEST_RECORD_HOURS).toLocalDate()
  return generateSequence(maxOf(since, unfinished.minusDays(REMEMBERED_DAYS))) { it.plusDays(1) }
    .takeWhile { it < unfinished }
    .filter { it !in kept }
    .toList()
}

/** What the kept days know of a span, and the later part, which the system still remembers. */
data class Parts(val keptSteps: Int, val remembered: Span?)

fun partsOf(span: Span, kept: Map<LocalDate, Int>, today: LocalDate, zone: ZoneId): Parts {
  val horizon = startOf(today.minusDays(REMEMBERED_DAYS), zone)
  val earlier = kept.filterKeys { startOf(it, zone) in span.from until minOf(span.to, horizon) }
  val remembered = Span(maxOf(span.from, horizon), span.to)
  return Parts(earlier.values.sum(), remembered.takeIf { it.from < it.to })
}

fun historyBody(days: Map<LocalDate, Int>) =
  days.entries.joinToString(",", """{"days":[""", "]}") { (day, steps) -> """{"day":"$day","steps":$steps}""" }
