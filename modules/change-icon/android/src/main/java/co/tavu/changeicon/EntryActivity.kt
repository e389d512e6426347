package co.tavu.changeicon

import android.app.Activity
import android.app.ActivityManager
import android.content.Intent
import android.os.Bundle

/**
 * Where the launcher's entries lead. Android closes what was opened by an entry that gets disabled,
 * so this opens the app, in a task of its own, and ends.
 */
class EntryActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val app = "$packageName.MainActivity"
    // The app has to get what comes with a push message. Launchers may add extras of their own.
    if (intent.hasExtra("google.message_id") || !bringToFront(app)) {
      val toApp = Intent(intent).setClassName(this, app)
      startActivity(toApp.setFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
    }
    finish()
  }

  /** To start the app again would close what is open above it, such as the page of a bank. */
  private fun bringToFront(app: String): Boolean =
    try {
      val task =
        getSystemService(ActivityManager::class.java).appTasks.firstOrNull {
          it.taskInfo.numActivities > 0 && it.taskInfo.baseActivity?.className == app
        }
      task?.moveToFront()
      task != null
    } catch (_: IllegalArgumentException) {
      // The task has just ended.
      false
    }
}
