package co.tavu.modules

import android.app.Activity
import android.app.ActivityManager
import android.content.Intent
import android.os.Bundle

/**
 * The activity that the launcher's entries and the notifications open. It opens the app in a task of its own
 * and closes itself, because Android closes the activities that were opened through an entry when that entry is
 * disabled.
 */
class EntryActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val app = "$packageName.MainActivity"
    // Start the app if a push message contains a link, because Branch reads it from the main activity's intent.
    if (intent.hasExtra("branch") || !bringToFront(app)) {
      val toApp = Intent(intent).setClassName(this, app)
      // Both activities show the launch screen, so don't animate the change.
      startActivity(
        toApp.setFlags(Intent.FLAG_ACTIVITY_NEW_TASK or Intent.FLAG_ACTIVITY_NO_ANIMATION)
      )
    }
    finish()
  }

  /**
   * Shows the running app as the user has left it. Returns false if the app isn't running. Starting a running
   * app again would close the activities above the main one, such as a bank's page.
   */
  private fun bringToFront(app: String): Boolean =
    try {
      val task =
        getSystemService(ActivityManager::class.java).appTasks.firstOrNull {
          it.taskInfo?.run { numActivities > 0 && baseActivity?.className == app } == true
        }
      task?.moveToFront()
      task != null
    } catch (_: IllegalArgumentException) {
      // The app's task has just ended.
      false
    }
}
