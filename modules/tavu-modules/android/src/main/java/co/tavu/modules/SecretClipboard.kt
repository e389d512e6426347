package co.tavu.modules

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
  private val expiryAlarm = PendingIntent.getBroadcast(
    context,
    0,
    Intent(context, SecretExpiryReceiver::class.java),
    PendingIntent.FLAG_IMMUTABLE
  )

  /** Returns null while the app is in the background, because Android 10 and later hide the clipboard then. */
  private fun containsSecret(): Boolean? =
    clipboard.primaryClipDescription?.let { it.label?.toString() == LABEL }

  /** Copies a secret and schedules its removal. Android's preview of the clipboard doesn't show the secret. */
  fun copy(text: String, seconds: Double) {
    val clip = ClipData.newPlainText(LABEL, text)
    clip.description.extras = PersistableBundle().apply {
      putBoolean(ClipDescription.EXTRA_IS_SENSITIVE, true)
    }
    clipboard.setPrimaryClip(clip)
    val time = SystemClock.elapsedRealtime() + (seconds * 1000).toLong()
    alarms.set(AlarmManager.ELAPSED_REALTIME, time, expiryAlarm)
  }

  /** Cancels the removal of the secret as soon as the user copies something else. */
  fun keepLaterCopies() {
    clipboard.addPrimaryClipChangedListener {
      if (containsSecret() == false) {
        alarms.cancel(expiryAlarm)
      }
    }
  }

  fun forget() {
    if (containsSecret() == true) {
      alarms.cancel(expiryAlarm)
      clear()
    }
  }

  /** Clears the clipboard, unless it contains something else. Also clears it if its content is unknown. */
  fun expire() {
    if (containsSecret() != false) {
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

class SecretExpiryReceiver : BroadcastReceiver() {
  override fun onReceive(context: Context, intent: Intent) = SecretClipboard(context).expire()
}
