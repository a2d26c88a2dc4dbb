/*
 * Asks the server for a signed upload URL for one file and puts the encoded file name into it.
 */
import { uploadTypes, urls } from "@/core/constants";
import { executeCall } from "@/core/http";
import type { UploadCall } from "./models";

function buildBody({ uploadType, uploadToken, authToken, userId, extra }: UploadCall, fileName: string) {
  // Profile images are requested with the user's own token and id. Members of `extra` come last
  // and win over same-named ones.
  const isProfileImage = uploadType === uploadTypes.UPLOAD_PROFILE_IMAGE;
  return {
    action: uploadType,
    token: isProfileImage ? authToken : uploadToken,
    file_name: fileName,
    ...(isProfileImage && { user_id: userId }),
    ...extra,
  };
}

export async function requestUploadAddress(call: UploadCall, fileName: string): Promise<string> {
  const { response } = await executeCall<{ content_signed_url?: string } | null>({
    url: urls.PRE_SIGNED_URL,
    method: "post",
    body: buildBody(call, fileName),
    authToken: call.authToken,
  });
  const address = response?.content_signed_url;
  if (!address) throw new Error("getPreSignedURL failed, response dont have content_signed_url");
  // Only the first "*" is replaced.
  return address.replace("*", () => encodeURIComponent(fileName));
}
