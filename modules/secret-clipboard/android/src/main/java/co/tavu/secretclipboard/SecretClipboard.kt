package co.tavu.secretclipboard

import android.app.AlarmManager
import android.app.PendingIntent
import android.content.BroadcastReceiver
import android.content.ClipData
import android.content.ClipDescription
import android.content.ClipboardManager
import android.content.Context
import android.content.Intent
import android.os.Build
import android.os.PersistableBundle
import android.os.SystemClock

private const val LABEL = "Tavu"

internal class SecretClipboard(context: Context) {
  private val clipboard = context.getSystemService(ClipboardManager::class.java)
  private val alarms = context.getSystemService(AlarmManager::class.java)
  private val end = PendingIntent.getBroadcast(
    context,
    0,
    Intent(context, SecretEnds::class.java),
    PendingIntent.FLAG_IMMUTABLE
  )

  /** Whether the secret is still there. Since Android 10 only the app in front is told. */
  private fun isThere(): Boolean? =
    clipboard.primaryClipDescription?.let { it.label?.toString() == LABEL }

  /** The system shows nothing of the text, and wakes the app when its time is over. */
  fun copy(text: String, seconds: Double) {
    val clip = ClipData.newPlainText(LABEL, text)
    clip.description.extras = PersistableBundle().apply {
      putBoolean(ClipDescription.EXTRA_IS_SENSITIVE, true)
    }
    clipboard.setPrimaryClip(clip)
    val time = SystemClock.elapsedRealtime() + (seconds * 1000).toLong()
    alarms.set(AlarmManager.ELAPSED_REALTIME, time, end)
  }

  fun spareLaterCopies() {
    clipboard.addPrimaryClipChangedListener {
      if (isThere() == false) {
        alarms.cancel(end)
      }
    }
  }

  fun forget() {
    if (isThere() == true) {
      alarms.cancel(end)
      clear()
    }
  }

  /** Behind another app, what can't be told from the secret has to go. */
  fun forgetUnseen() {
    if (isThere() != false) {
      clear()
    }
  }

  private fun clear() {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) {
      clipboard.clearPrimaryClip()
    } else {
      clipboard.setPrimaryClip(ClipData.newPlainText("", ""))
    }
  }
}

class SecretEnds : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) = SecretClipboard(context).forgetUnseen()
}
