import { scriptValue } from "@/ui-mobile/html-view";

/**
 * The script of a discussion page. It reports taps to the app. When an attachment has been downloaded, the script
 * marks the attachment's icon, so that the next tap opens the file.
 */
export const discussionScript = (scrollTo = 0): string => `
${scrollTo ? `window.scrollBy(0, ${scriptValue(scrollTo)});` : ""}
window.downloadProgress = function (text) {
  var status;
  try {
    status = JSON.parse(text);
  } catch (error) {
    console.log("JSON PARSE FAILED");
    return;
  }
  var icon = document.getElementById(status.keyName);
  if (!icon || status.type !== 3) return;
  icon.setAttribute("data-attachment-file-path", status.attachmentFilePath);
  icon.setAttribute("data-download-state", "3");
};
var discussions = document.querySelector(".discussions");
discussions.addEventListener("keydown", function (event) {
  if (event.key !== "Enter" && event.key !== " ") return;
  if (event.target.getAttribute("role") !== "button") return;
  event.preventDefault();
  event.target.click();
});
discussions.addEventListener("click", function (event) {
  var icon = event.target;
  var read = function (name) { return icon.getAttribute(name); };
  if (icon.classList.contains("download-attachment")) {
    WebViewBridge.send(JSON.stringify({ downloadAttachment: { value: {
      attachmentUrl: read("data-attachment-url"),
      downloadState: read("data-download-state"),
      attachmentFilePath: read("data-attachment-file-path"),
      comment: read("data-discussion-comment"),
      keyName: read("data-key-name"),
      isDiscussion: read("data-is-discussion")
    } } }));
  } else if (icon.id === "edit-delete-modal") {
    WebViewBridge.send(JSON.stringify({ openModal: {
      value: read("comment-data"),
      isFromEditOrDeleteQuestion: read("is-from-edit-or-delete-question")
    } }));
  }
});`;
